import { existsSync, readdirSync, readFileSync } from 'node:fs';

/** Read as text, which is quick; naming the module here makes the test run with every change of the kit. */
type Name = keyof typeof import('./index');

const namesIn = (file: string) =>
  [...readFileSync(file, 'utf8').matchAll(/^export (?:type )?\{([^}]*)\}/gm)].flatMap(([, names = '']) =>
    names.split(',').map((name) => name.trim().replace('type ', '') as Name),
  );

test('the index offers whatever the folders of the kit offer', () => {
  const offered = new Set(namesIn(`${__dirname}/index.ts`));
  // Pictures are imported from their folder.
  const indexes = readdirSync(__dirname)
    .filter((folder) => folder !== 'images')
    .map((folder) => `${__dirname}/${folder}/index.ts`);
  const names = indexes.filter(existsSync).flatMap(namesIn);
  expect(names.length).toBeGreaterThan(100);
  expect(names.filter((name) => !offered.has(name))).toEqual([]);
});
