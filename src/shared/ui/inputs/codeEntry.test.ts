import { editCode } from './codeEntry';

test.each([
  ['a digit in an empty cell', '', 0, '1', '1', 1],
  ['the last digit', '123', 3, '4', '1234', 3],
  ['a digit beyond the code', '12', 3, '9', '129', 3],
  ['a cleared cell', '1234', 1, '', '134', 0],
  ['a digit typed before the focus moved on', '1', 0, '12', '12', 2],
  ['the same digit typed before the focus moved on', '1', 0, '11', '11', 2],
  ['a third digit typed before the focus moved on', '12', 0, '123', '123', 3],
  ['a digit typed over a selected one', '1234', 1, '9', '1934', 2],
  ['the last digit typed over', '1234', 3, '9', '1239', 3],
  ['a pasted code', '', 2, '12-34', '1234', 3],
  ['a code pasted into a filled cell', '9', 0, '91234', '1234', 3],
  ['a code that autofill put in place of a digit', '4', 0, '1234', '1234', 3],
])('%s', (_name, code, index, text, edited, focus) => {
  expect(editCode(code, index, text, 4)).toEqual({ code: edited, focus });
});

test.each([
  ['a second digit before a filled cell', '12', 0, '19'],
  ['a letter', '12', 2, 'a'],
  ['a letter typed over a selected digit', '12', 1, 'a'],
  ['a pasted code that is too long', '', 0, '12345'],
  ['a pasted end that is too long', '12', 2, '345'],
])('no cell takes %s', (_name, code, index, text) => {
  expect(editCode(code, index, text, 4)).toBeUndefined();
});
