import { watch } from 'node:fs';
import { generate } from '@graphql-codegen/cli';
import config from '../codegen';

/** Regenerates the typed documents; with `--watch` again after every change of a text or schema. */
async function run(): Promise<boolean> {
  try {
    await generate(config);
    return true;
  } catch (error) {
    console.error(error instanceof Error ? error.message : error);
    return false;
  }
}

async function main() {
  const fits = await run();
  if (!process.argv.includes('--watch')) process.exit(fits ? 0 : 1);

  let timer: NodeJS.Timeout | undefined;
  const onChange = (_event: string, file: string | null) => {
    if (!file || !/\.(federated|content)\.ts$|\.graphql$/.test(file)) return;
    clearTimeout(timer);
    timer = setTimeout(run, 100);
  };
  watch('src', { recursive: true }, onChange);
  watch('schema', onChange);
}

void main();
