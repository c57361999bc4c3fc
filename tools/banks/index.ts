/**
 * `npm run banks` says which lists of banks are incomplete or wrong; `npm run banks -- vukapay list.json` checks a
 * list that a payment system has supplied before it takes the place of `vukapay.json`.
 */
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { entriesOf, faultsOf } from './check';
import { DIRECTORIES } from './directories';

const inPlace = (name: string) => join(__dirname, `../../src/features/payment-form/banks/data/${name}.json`);

/** True when the list is complete and correct. */
function report(name: string, file: string): boolean {
  const directory = DIRECTORIES[name];
  if (!directory)
    throw new Error(`No list is called ${name}. There are ${Object.keys(DIRECTORIES).join(', ')}.`);
  const list: unknown = JSON.parse(readFileSync(file, 'utf8'));
  const faults = faultsOf(list, directory);
  const count = Array.isArray(list) ? list.length : 0;
  if (count !== entriesOf(directory)) faults.push(`has ${count} of ${entriesOf(directory)} banks`);
  console.log(`${name} (${directory.banksOf}): ${faults.length > 0 ? faults.join('\n  ') : 'complete'}`);
  return faults.length === 0;
}

const [name, file] = process.argv.slice(2);
const lists = name ? [name] : Object.keys(DIRECTORIES);
const isGood = lists.map((list) => report(list, file ?? inPlace(list))).every(Boolean);
process.exitCode = isGood ? 0 : 1;
