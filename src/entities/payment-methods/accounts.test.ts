import {
  buildBankCardOptions,
  formatIndiaAccountNumberInput,
  formatIndiaHolderNameInput,
  formatSerbianAccountNumberForDisplay,
  formatSerbianAccountNumberInput,
  getIndiaAccountNumberFieldRules,
  getIndiaHolderNameFieldRules,
  getIndiaIfscCodeFieldRules,
  getSerbianAccountNumberFieldRules,
  resolveBankCardDefault,
} from '.';

const serbian = getSerbianAccountNumberFieldRules('wrong');

test.each([
  [serbian, '160-0000000000001-23', true],
  // As copied from a web page, and from a message.
  [serbian, '160–0000000000001–23', true],
  [serbian, '\u202a160000000000000123\u202c', true],
  [serbian, '1600000000000012', 'wrong'],
  [serbian, '1600000000000001234', 'wrong'],
  [getIndiaAccountNumberFieldRules('wrong'), '12345678', 'wrong'],
  [getIndiaAccountNumberFieldRules('wrong'), '1234 5678 9', true],
  [getIndiaIfscCodeFieldRules('wrong'), 'abcd0123456', true],
  [getIndiaIfscCodeFieldRules('wrong'), '', 'wrong'],
  [getIndiaHolderNameFieldRules('wrong'), ' john o’doe', true],
  [getIndiaHolderNameFieldRules('wrong'), 'john', 'wrong'],
])('judges an account detail: %#', (rules, value, answer) => {
  expect(rules.validate?.(value)).toBe(answer);
});

test('numbers are formatted, and none is shortened to another one', () => {
  expect(formatSerbianAccountNumberInput('1600')).toBe('160-0');
  expect(formatSerbianAccountNumberInput('160 0000000000001 23')).toBe('160-0000000000001-23');
  expect(formatSerbianAccountNumberInput('160000000000000123456')).toBe('160-0000000000001-23456');
  expect(formatSerbianAccountNumberForDisplay('16000000000000123')).toBe('16000000000000123');
  expect(formatIndiaAccountNumberInput('12 34-56')).toBe('123456');
  expect(formatIndiaAccountNumberInput('1'.repeat(20))).toBe('1'.repeat(20));
  expect(formatIndiaHolderNameInput('john doe')).toBe('JOHN DOE');
});

test('offers a new card first, then the saved ones, and the last used while it is among them', () => {
  const card = '411111******1111';
  expect(buildBankCardOptions([{ maskedCard: card }, null, { maskedCard: '' }], 'New card')).toEqual([
    { value: 'NEW_CARD', label: 'New card' },
    { value: card, label: '4111 11** **** 1111' },
  ]);
  expect(buildBankCardOptions(null, 'New card')).toHaveLength(1);
  expect(resolveBankCardDefault(card, [{ maskedCard: card }])).toBe(card);
  expect(resolveBankCardDefault(card, [])).toBe('NEW_CARD');
  expect(resolveBankCardDefault(undefined, [{ maskedCard: card }])).toBe('NEW_CARD');
});
