/** @jest-environment node */
import { spawnSync } from 'node:child_process';
import { cpSync, mkdirSync, mkdtempSync, rmSync, symlinkSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { dirname, join } from 'node:path';

/** Each check of `npm test` must be able to fail: every case here is a fault that its tool has to report. */
const root = join(__dirname, '../..');
const bin = (name: string) => join(root, 'node_modules/.bin', name);

let house: string;

beforeEach(() => {
  house = mkdtempSync(join(tmpdir(), 'guards-'));
  for (const file of [
    'biome.json',
    'knip.json',
    '.dependency-cruiser.cjs',
    'tsconfig.json',
    'codegen.ts',
    'eslint.config.js',
    'tools/codegen.ts',
    'tools/graphql',
    'tools/guards/colours.grit',
    'schema',
    'package.json',
  ]) {
    cpSync(join(root, file), join(house, file), { recursive: true });
  }
  symlinkSync(join(root, 'node_modules'), join(house, 'node_modules'));
});

afterEach(() => rmSync(house, { recursive: true, force: true }));

function write(files: Record<string, string>) {
  for (const [path, text] of Object.entries(files)) {
    mkdirSync(dirname(join(house, path)), { recursive: true });
    writeFileSync(join(house, path), text);
  }
}

function run(command: string, ...args: string[]) {
  // Under NODE_ENV=test some tools don't print what they found.
  const env = { ...process.env, NODE_ENV: 'development' as const };
  const { status, stdout, stderr } = spawnSync(bin(command), args, { cwd: house, encoding: 'utf8', env });
  return { status, output: stdout + stderr };
}

test.each([
  [
    'an import cycle',
    'no-cycle',
    {
      'src/shared/lib/a.ts': "import { b } from './b';\nexport const a = () => b;\n",
      'src/shared/lib/b.ts': "import { a } from './a';\nexport const b = () => a;\n",
    },
  ],
  [
    'shared code that imports an entity',
    'shared-imports-shared',
    {
      'src/entities/x/index.ts': 'export const x = 1;\n',
      'src/shared/lib/a.ts': "export { x } from '@/entities/x';\n",
    },
  ],
  [
    'a way past an index',
    'feature-through-index-of-neighbour',
    {
      'src/features/x/inner.ts': 'export const x = 1;\n',
      'src/features/y/index.ts': "export { x } from '../x/inner';\n",
    },
  ],
  [
    'a way past the index of the component kit',
    'kit-through-index',
    {
      'src/shared/ui/button/index.ts': 'export const Button = 1;\n',
      'src/features/x/index.ts': "export { Button } from '@/shared/ui/button';\n",
    },
  ],
  [
    'a browser file that looks up',
    'entities-import-down',
    {
      'src/features/x/index.ts': 'export const x = 1;\n',
      'src/entities/y/y.web.ts': "export { x } from '@/features/x';\n",
    },
  ],
  [
    'a device library above the seam',
    'native-libraries-behind-the-seam',
    {
      'src/entities/y/index.ts': "export { createMMKV } from 'react-native-mmkv';\n",
    },
  ],
  [
    'a text that may come before the translation starts',
    'texts-through-the-translator',
    { 'src/features/x/index.ts': "export { useTranslation } from 'react-i18next';\n" },
  ],
  [
    'a stack that may open a screen twice',
    'stacks-return-to-open-screens',
    {
      'src/features/x/index.ts':
        "export { createNativeStackNavigator } from '@react-navigation/native-stack';\n",
    },
  ],
])('the layer check names %s', (_, rule, files) => {
  write(files);
  const { status, output } = run('depcruise', 'src', '--config', '.dependency-cruiser.cjs');
  expect(output).toContain(rule);
  expect(status).not.toBe(0);
});

test.each([
  ['an index that re-exports everything', 'noReExportAll', "export * from './b';\n"],
  ['a colour outside the theme', 'A colour that no brand can change', "export const a = '#00C9B1';\n"],
  ['all of a large library', 'noRestrictedImports', "export { format } from 'date-fns';\n"],
  ['what may be a secret in the log', 'noConsole', 'console.log(1);\n'],
])('the linter refuses %s', (_, rule, text) => {
  write({ 'src/shared/lib/a.ts': text, 'src/shared/lib/b.ts': 'export const b = 1;\n' });
  const { status, output } = run('biome', 'lint', '--vcs-enabled=false', 'src');
  expect(output).toContain(rule);
  expect(status).not.toBe(0);
});

test.each([
  ['reads a ref while it draws', 'react-hooks/refs', 'const a = useRef(1);\n  return a.current;'],
  [
    'the compiler leaves out without a word',
    'Not compiled',
    'const [a, set] = useState(1);\n  return () => {\n    try {\n      set(a ? 2 : 3);\n    } catch {}\n  };',
  ],
])('the compiler check names a hook that %s', (_, rule, body) => {
  write({
    'src/shared/lib/useA.ts': `import { useRef, useState } from 'react';\nexport function useA() {\n  ${body}\n}\n`,
  });
  const { status, output } = run('eslint', 'src');
  expect(output).toContain(rule);
  expect(status).not.toBe(0);
});

test('code generation refuses an operation that does not fit the schema', () => {
  write({
    'src/entities/x/api/x.federated.ts':
      "import { graphql } from '@/shared/api/federated';\nexport const X = graphql(`\n  query X @federated {\n    noSuchField\n  }\n`);\n",
  });
  const { status, output } = run('tsx', 'tools/codegen.ts');
  expect(output).toContain('noSuchField');
  expect(status).not.toBe(0);
});

test('a definition that only its test uses is named', () => {
  write({
    'index.ts': "import { used } from './src/shared/lib/a';\nused();\n",
    'src/shared/lib/a.ts': 'export const used = () => 1;\nexport const forgotten = 2;\n',
    'src/shared/lib/a.test.ts':
      "import { forgotten } from './a';\ntest('2', () => expect(forgotten).toBe(2));\n",
  });
  const { status, output } = run('knip', '--production', '--include', 'exports');
  expect(output).toContain('Unused exports (1)\nforgotten');
  expect(status).not.toBe(0);
});
