import { execSync } from 'node:child_process';
import { availableParallelism } from 'node:os';
import { ensureChromium } from './lib/chromium';
import { start, stopAll } from './lib/processes';

/**
 * `npm test`: runs every check of the repository, independent ones in parallel. `npm test -- NAME …` runs only the
 * named ones.
 */
type Check = { name: string; command: string; after?: string[] };

const jestWorkers = Math.max(2, Math.floor(availableParallelism() / 2));

const checks: Check[] = [
  { name: 'codegen', command: 'npm run -s codegen' },
  { name: 'lint', command: 'npm run -s lint' },
  { name: 'compiler', command: 'npm run -s compiler' },
  { name: 'types', command: 'npm run -s types', after: ['codegen'] },
  { name: 'layers', command: 'npm run -s layers', after: ['codegen'] },
  { name: 'unused', command: 'npm run -s unused', after: ['codegen'] },
  { name: 'unit', command: `npm run -s unit -- --maxWorkers=${jestWorkers}`, after: ['codegen'] },
  { name: 'browser', command: 'npx expo export --platform web --output-dir dist/web', after: ['codegen'] },
  {
    name: 'phones',
    command:
      'npx expo export --platform android --platform ios --no-minify --no-bytecode --output-dir dist/phones' +
      ' && npm run -s phones',
    after: ['browser'],
  },
  // Last, when nothing else runs: a browser without enough processor time fails without a reason.
  { name: 'roads', command: 'npm run -s e2e', after: ['browser', 'phones'] },
];

const results = new Map<string, Promise<boolean>>();

function run({ name, command }: Check): Promise<boolean> {
  const begin = Date.now();
  let output = '';
  return new Promise((resolve) => {
    const child = start('sh', ['-c', command], {
      env: { EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', FORCE_COLOR: '0' },
      onOutput: (text) => {
        output += text;
      },
    });
    child.once('close', (code) => {
      const seconds = ((Date.now() - begin) / 1000).toFixed(0);
      console.log(`${code === 0 ? 'passed' : 'FAILED'}  ${name} (${seconds} s)`);
      if (code !== 0) console.log(output.replace(/^/gm, '  │ '));
      resolve(code === 0);
    });
  });
}

async function main() {
  const wanted = process.argv.slice(2);
  const unknown = wanted.filter((name) => !checks.some((check) => check.name === name));
  if (unknown.length > 0)
    throw new Error(`no check is called ${unknown.join(', ')}: ${checks.map(({ name }) => name).join(', ')}`);
  const chosen = wanted.length > 0 ? checks.filter(({ name }) => wanted.includes(name)) : checks;

  if (chosen.some(({ name }) => name === 'roads')) process.env.CHROMIUM_PATH = ensureChromium();
  if (chosen === checks) execSync('rm -rf dist');
  for (const check of chosen) {
    const before = Promise.all((check.after ?? []).map((name) => results.get(name) ?? true));
    // A check whose prerequisite has failed would only fail for the same reason, so it counts as failed.
    results.set(
      check.name,
      before.then((ready) => ready.every(Boolean) && run(check)),
    );
  }
  const passed = (await Promise.all(results.values())).filter(Boolean).length;
  const failed = chosen.length - passed;
  console.log(`\n${passed} passed, ${failed} failed`);
  if (failed > 0) process.exitCode = 1;
}

main()
  .catch((error: Error) => {
    console.error(error.message);
    process.exitCode = 1;
  })
  .finally(() => {
    stopAll();
    process.exit();
  });
