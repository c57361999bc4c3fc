import { editCode } from './codeEntry';

test.each([
  ['a digit in an empty cell', '', 0, '1', '1', 1],
  ['the last digit', '123', 3, '4', '1234', 3],
  ['a digit beyond the code', '12', 3, '9', '129', 3],
  ['a cleared cell', '1234', 1, '', '134', 0],
  ['a digit typed before the focus moved on', '1', 0, '12', '12', 2],
  ['the same digit typed before the focus moved on', '1', 0, '11', '11', 2],
  ['a pasted code', '', 2, '12-34', '1234', 3],
  ['a code pasted into a filled cell', '9', 0, '91234', '1234', 3],
  ['a code that autofill put in place of a digit', '4', 0, '1234', '1234', 3],
])('%s', (_name, code, index, text, edited, focus) => {
  expect(editCode(code, index, text, 4)).toEqual({ code: edited, focus });
});

test('a filled cell before a filled one takes no second digit, and no cell takes a letter', () => {
  expect([editCode('12', 0, '19', 4), editCode('12', 2, 'a', 4)]).toEqual([undefined, undefined]);
});
