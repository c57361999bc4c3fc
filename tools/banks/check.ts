import type { Bank, Directory } from './directories';

const keys = {
  value: ({ value }: Bank) => value,
  label: ({ label }: Bank) => label.toLowerCase(),
  'letters of the label': ({ label }: Bank) => label.toLowerCase().replace(/[^\p{L}\p{N}]/gu, ''),
};

const isBank = (entry: unknown): entry is Bank =>
  typeof entry === 'object' &&
  entry !== null &&
  Object.keys(entry).sort().join() === 'label,value' &&
  Object.values(entry).every((text) => typeof text === 'string');

export const entriesOf = ({ first, runs }: Directory): number =>
  runs.reduce((sum, { entries }) => sum + entries, first.length);

/** What is wrong with a list of banks, complete or not; empty when it can be used. */
export function faultsOf(list: unknown, directory: Directory): string[] {
  if (!Array.isArray(list) || !list.every(isBank)) {
    return ['is no list of { "value": text, "label": text }'];
  }
  const banks: Bank[] = list;
  const faults: string[] = [];
  const seen = new Set<string>();
  for (const { value, label } of banks) {
    if (seen.has(value)) faults.push(`${value} stands there twice`);
    seen.add(value);
    if (!/^[A-Za-z0-9]{3,80}$/.test(value)) faults.push(`"${value}" is no value: 3 to 80 letters and digits`);
    if (label.length < 3 || label.length > 118)
      faults.push(`${value} has a label of ${label.length} characters`);
  }

  directory.first.forEach(({ value, label }, index) => {
    const found = banks[index];
    if (found?.value !== value || found.label !== label)
      faults.push(`entry ${index + 1} is not ${value} "${label}"`);
  });

  let start = directory.first.length;
  directory.runs.forEach((run, index) => {
    const next = directory.runs[index + 1];
    const end = next ? banks.findIndex(({ value }) => value === next.from) : banks.length;
    const stretch = banks.slice(start, end);
    start = end;
    if (stretch[0]?.value !== run.from) faults.push(`${stretch[0]?.value} stands where ${run.from} belongs`);
    if (run.to && stretch.at(-1)?.value !== run.to)
      faults.push(`${stretch.at(-1)?.value} stands where ${run.to} belongs`);

    const keyOf = keys[run.order];
    const ordered = stretch.filter(({ value }) => !run.misplaced?.includes(value));
    const swapped = ordered.filter((bank, i) => {
      const before = ordered[i - 1];
      return before && keyOf(before) > keyOf(bank);
    });
    if (swapped.length > (run.tolerance ?? 0))
      faults.push(`not in the order of the ${run.order}: ${swapped.map(({ value }) => value).join(', ')}`);
  });
  return faults;
}
