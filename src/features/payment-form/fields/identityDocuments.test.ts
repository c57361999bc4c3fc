import { getDocumentNumberRules } from './identityDocuments';

test.each([
  ['CUIT', '20-12345678-9', true],
  ['CUIT', '20123456789', true],
  ['CUIT', '201234567890', 'Invalid tax ID (CUIT)'],
  ['DNI', '12.345.678', true],
  ['DNI', '123456', 'Invalid national ID (DNI)'],
  ['PASSPORT', 'AB 1234567', true],
  ['DRIVING_LICENSE', 'NGR123', 'Invalid license number'],
  ['CE', '  ', 'Field is required!'],
  ['a document from tomorrow', 'X1', true],
])('%s number %j: %s', (type, number, answer) => {
  expect(getDocumentNumberRules(type).validate?.(number)).toBe(answer);
});
