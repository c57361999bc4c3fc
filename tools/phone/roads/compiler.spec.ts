import { execFileSync } from 'node:child_process';
import { test } from '@playwright/test';
import { findBundle, type System } from '../phone';

const FOLDERS: Record<string, string> = { darwin: 'osx-bin', win32: 'win64-bin' };

// biome-ignore lint/correctness/noEmptyPattern: the runner wants a pattern here
test('the phone’s engine can compile the bundle', ({}, info) => {
  test.skip(process.platform === 'linux' && process.arch !== 'x64', 'there is no such compiler');
  const compiler = `node_modules/hermes-compiler/hermesc/${FOLDERS[process.platform] ?? 'linux64-bin'}/hermesc`;
  execFileSync(compiler, [
    '-w',
    '-O0',
    '-emit-binary',
    '-out',
    // A real file: the compiler replaces what stands there, a device too.
    info.outputPath('bundle.hbc'),
    findBundle(info.project.name as System),
  ]);
});
