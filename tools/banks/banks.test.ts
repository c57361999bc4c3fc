import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { faultsOf } from './check';
import { type Bank, DIRECTORIES, type Directory } from './directories';

const data = join(__dirname, '../../src/features/payment-form/banks/data');

test('the lists in place match those of the payment systems, and contain no errors', () => {
  const files = readdirSync(data).map((file) => file.replace('.json', ''));
  expect(files.sort()).toEqual(Object.keys(DIRECTORIES).sort());
  const faults = Object.entries(DIRECTORIES).flatMap(([name, directory]) =>
    faultsOf(JSON.parse(readFileSync(join(data, `${name}.json`), 'utf8')), directory),
  );
  expect(faults).toEqual([]);
});

const bank = (value: string, label = `Bank ${value}`): Bank => ({ value, label });
const directory: Directory = {
  banksOf: 'Nowhere',
  first: [bank('zzz', 'First')],
  runs: [
    { entries: 3, order: 'label', from: 'aaa', to: 'ccc', misplaced: ['bbb'] },
    { entries: 2, order: 'value', from: 'Ddd' },
  ],
};
const good = [bank('zzz', 'First'), bank('aaa'), bank('bbb', 'Zoo'), bank('ccc'), bank('Ddd'), bank('aab')];

test.each<[what: string, list: unknown, faults: unknown[]]>([
  ['a good list', good, []],
  ['another first entry', [bank('zzz', 'Second'), ...good.slice(1)], [expect.stringContaining('entry 1')]],
  ['a bank twice', [...good, bank('aab')], ['aab stands there twice']],
  ['a wrong order', [...good, bank('Eee')], [expect.stringContaining('order of the value: Eee')]],
  ['a value with a blank', [...good, bank('ab c')], [expect.stringContaining('no value')]],
  ['other properties', [{ id: 'opay', name: 'OPAY' }], [expect.stringContaining('is no list')]],
  ['an end that is missing', good.filter(({ value }) => value !== 'ccc'), ['bbb stands where ccc belongs']],
])('%s', (_what, list, faults) => {
  expect(faultsOf(list, directory)).toEqual(faults);
});
