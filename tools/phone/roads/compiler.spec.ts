import { execFileSync } from 'node:child_process';
import { test } from '@playwright/test';
import { findBundle, type System } from '../phone';

const FOLDERS: Record<string, string> = { darwin: 'osx-bin', win32: 'win64-bin' };

// biome-ignore lint/correctness/noEmptyPattern: the runner wants a pattern here
test('the phone’s engine can compile the bundle', ({}, { project }) => {
  const compiler = `node_modules/hermes-compiler/hermesc/${FOLDERS[process.platform] ?? 'linux64-bin'}/hermesc`;
  execFileSync(compiler, [
    '-w',
    '-O0',
    '-emit-binary',
    '-out',
    '/dev/null',
    findBundle(project.name as System),
  ]);
});
