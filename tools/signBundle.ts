import { createPrivateKey, createPublicKey } from 'node:crypto';
import { readFileSync, writeFileSync } from 'node:fs';
import { getConfig } from 'expo/config';
import { deeplinkSchemeOf } from '../src/shared/config/readBuildConfig';
import { isOneFolder } from './lib/archive';
import { publicKeyOf, signatureOf } from './lib/bundleSignature';

const [bundle, keyFile, platform, build] = process.argv.slice(2);
if (!bundle || !keyFile || (platform !== 'android' && platform !== 'ios') || !Number(build)) {
  console.error(`npm run sign-bundle -- BUNDLE KEY android|ios BUILD_NUMBER

Writes BUNDLE.sig, to be served beside the bundle, and prints the OTA_PUBLIC_KEY that a build needs to accept it.
KEY is an Ed25519 private key in PEM form: openssl genpkey -algorithm ed25519 -out KEY
Brand and version are those of the build: set BUILD, THEME and APP_VERSION as for its package.`);
  process.exit(1);
}

const archive = readFileSync(bundle);
if (!isOneFolder(archive)) {
  console.error(`${bundle} is not signed: everything in it must lie in one folder`);
  process.exit(1);
}

const { exp } = getConfig(process.cwd());
const brand = deeplinkSchemeOf(exp.extra?.build.THEME);
const version = exp.version ?? '';
const key = createPrivateKey(readFileSync(keyFile));
const signed = { brand, platform, version, build: Number(build) } as const;
writeFileSync(`${bundle}.sig`, signatureOf(archive, signed, key));
console.log(`${bundle}.sig for ${brand} ${version}, ${platform}, build ${build}
OTA_PUBLIC_KEY=${publicKeyOf(createPublicKey(key))}`);
