import { execFileSync } from 'node:child_process';
import { start, stopAll } from './lib/processes';
import { APP_PORT, startMetro, startSandbox } from './lib/workbench';

/** What the development server said before it was ready: it explains why it never was. */
const withheld: string[] = [];

/** `npm start`: the sandbox and the application with hot reload, one address to open. */
const say = (name: string, silent = false) => {
  let speaks = !silent;
  return (text: string) => {
    for (const line of text.split('\n')) {
      if (!speaks) withheld.push(line);
      else if (line.trim()) console.log(`${name} │ ${line}`);
      // Everything that the development server prints before this line is about other ways to start it.
      speaks ||= line.includes('Logs for your project will appear below');
    }
  };
};

async function main() {
  execFileSync('npm', ['run', '-s', 'codegen'], { stdio: ['ignore', 'ignore', 'inherit'] });
  await startSandbox(say('sandbox'));
  console.log('app     │ Building the application; the first time takes a minute.');
  await startMetro(say('app    ', true));
  start('npx', ['tsx', 'tools/codegen.ts', '--watch'], { onOutput: say('graphql') });
  console.log(`\n  Open http://localhost:${APP_PORT}\n`);
}

main().catch((error: Error) => {
  console.error([...withheld, error.message].join('\n'));
  stopAll();
  process.exit(1);
});
