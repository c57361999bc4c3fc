import { isOneFolder } from './archive';

/** Made by `zip`. */
const archives = {
  'update/a.bundle':
    'UEsDBAoAAAAAAOUKIl4AAAAAAAAAAAAAAAAPAAAAdXBkYXRlL2EuYnVuZGxlUEsBAh4DCgAAAAAA5QoiXgAAAAAAAAAAAAAAAA8AAAAAAAAAAAAAAKSBAAAAAHVwZGF0ZS9hLmJ1bmRsZVBLBQYAAAAAAQABAD0AAAAtAAAAAAA=',
  'a.bundle':
    'UEsDBAoAAAAAAOUKIl4AAAAAAAAAAAAAAAAIAAAAYS5idW5kbGVQSwECHgMKAAAAAADlCiJeAAAAAAAAAAAAAAAACAAAAAAAAAAAAAAApIEAAAAAYS5idW5kbGVQSwUGAAAAAAEAAQA2AAAAJgAAAAAA',
};

test('a script bundle lies in a folder of its archive', () => {
  const read = (archive: string) => isOneFolder(Buffer.from(archive, 'base64'));
  expect(Object.values(archives).map(read)).toEqual([true, false]);
});
