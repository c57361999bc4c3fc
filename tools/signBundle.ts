import { createPrivateKey, createPublicKey } from 'node:crypto';
import { readFileSync, writeFileSync } from 'node:fs';
import { publicKeyOf, signatureOf } from './lib/bundleSignature';

const [bundle, keyFile] = process.argv.slice(2);
if (!bundle || !keyFile) {
  console.error(`npm run sign-bundle -- BUNDLE KEY

Writes BUNDLE.sig, to be served beside the bundle, and prints the OTA_PUBLIC_KEY that a build needs to accept it.
KEY is an Ed25519 private key in PEM form: openssl genpkey -algorithm ed25519 -out KEY`);
  process.exit(1);
}

const key = createPrivateKey(readFileSync(keyFile));
writeFileSync(`${bundle}.sig`, signatureOf(readFileSync(bundle), key));
console.log(`${bundle}.sig\nOTA_PUBLIC_KEY=${publicKeyOf(createPublicKey(key))}`);
