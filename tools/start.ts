import { execFile, execFileSync } from 'node:child_process';
import { watch } from 'node:fs';
import { stopAll } from './lib/processes';
import { APP_PORT, startMetro, startSandbox } from './lib/workbench';

/** `npm start`: the sandbox and the application with hot reload, one address to open. */
const say = (name: string, silent = false) => {
  let speaks = !silent;
  return (text: string) => {
    for (const line of text.split('\n')) {
      if (speaks && line.trim()) console.log(`${name} │ ${line}`);
      // What the development server tells before this line is about other ways to start it.
      speaks ||= line.includes('Logs for your project will appear below');
    }
  };
};

/** Changed GraphQL texts become documents at once; what does not fit the schema is said here. */
function watchOperations() {
  let timer: NodeJS.Timeout | undefined;
  watch('src', { recursive: true }, (_, file) => {
    if (!/\.(federated|content)\.ts$/.test(file ?? '')) return;
    clearTimeout(timer);
    timer = setTimeout(
      () =>
        execFile('npm', ['run', '-s', 'codegen'], (error, stdout, stderr) => {
          if (error) console.error(stdout + stderr);
        }),
      200,
    );
  });
}

async function main() {
  execFileSync('npm', ['run', '-s', 'codegen'], { stdio: ['ignore', 'ignore', 'inherit'] });
  await startSandbox(say('sandbox'));
  await startMetro(say('app    ', true));
  watchOperations();
  console.log(`\n  Open http://localhost:${APP_PORT}\n`);
}

main().catch((error: Error) => {
  console.error(error.message);
  stopAll();
  process.exit(1);
});
