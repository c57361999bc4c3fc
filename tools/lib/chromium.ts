import { execFileSync, spawnSync } from 'node:child_process';
import { accessSync, constants, existsSync } from 'node:fs';
import { delimiter, join } from 'node:path';
import { chromium } from '@playwright/test';

const NAMES = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'];

function findOnPath(): string | undefined {
  const folders = (process.env.PATH ?? '').split(delimiter);
  return NAMES.flatMap((name) => folders.map((folder) => join(folder, name))).find((file) => {
    try {
      accessSync(file, constants.X_OK);
      return true;
    } catch {
      return false;
    }
  });
}

const ownOfPlaywright = () => (existsSync(chromium.executablePath()) ? chromium.executablePath() : undefined);

const findChromium = () => process.env.CHROMIUM_PATH || findOnPath() || ownOfPlaywright();

/** The browser for end-to-end tests: the one in CHROMIUM_PATH or on PATH; otherwise it is installed. */
export function ensureChromium(): string {
  const found = findChromium();
  if (found) return found;

  console.log('No Chromium found: installing it.');
  const sudo = process.getuid?.() === 0 ? [] : ['sudo'];
  const run = (...args: string[]) =>
    spawnSync([...sudo, ...args][0] as string, [...sudo, ...args].slice(1), { stdio: 'inherit' });
  // Debian packages the browser; on Ubuntu the package only points to another installer.
  if (
    existsSync('/etc/debian_version') &&
    !/ubuntu/i.test(execFileSync('cat', ['/etc/os-release'], { encoding: 'utf8' }))
  ) {
    run('apt-get', 'update', '-qq');
    run('apt-get', 'install', '-y', '-qq', 'chromium');
  } else {
    spawnSync('npx', ['playwright', 'install', '--with-deps', 'chromium'], { stdio: 'inherit' });
  }
  const installed = findChromium();
  if (!installed)
    throw new Error('Chromium could not be installed: install it and put it on PATH, or set CHROMIUM_PATH');
  return installed;
}
