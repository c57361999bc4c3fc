/**
 * How long a phone's processor works until the first section of the home stands, at a first and at a second start: the
 * medians, in units of the time that it takes to read a schema. `npm run bench:home` runs this without V8's compilers,
 * since the phones' engine has none.
 */
import { readFileSync } from 'node:fs';
import { setTimeout as sleep } from 'node:timers/promises';
import { parse } from 'graphql';
import { median } from '../lib/bench';
import { createPhone } from '../phone/phone';
import { packConfig } from '../phone/road';
import { listAll } from '../phone/screen';

const ROUNDS = 6;
/** Until the answers are there and stored. */
const SETTLE_MS = 4_000;

const busy = (): number => process.cpuUsage().user / 1_000;

function measureUnit(): number {
  const schema = readFileSync('schema/federated.schema.graphql', 'utf8');
  const times = Array.from({ length: 20 }, () => {
    const before = busy();
    parse(schema);
    return busy() - before;
  });
  return median(times);
}

async function main() {
  const config = packConfig({ BUILD: 'india' }, 'dist/phones/bench');
  const starts: Record<'first' | 'second', number[]> = { first: [], second: [] };
  let began = 0;
  let stands: number | undefined;
  const onPicture = (list: () => ReturnType<typeof listAll>) => {
    const now = busy();
    const section = list().find(({ props }) => props.testID === 'home.banners');
    if (section && listAll(section).some(({ name }) => name === 'RCTRawText')) stands ??= now - began;
    // Measuring is no work of the application.
    began += busy() - now;
  };
  const measure = async (kind: keyof typeof starts, start: () => void) => {
    globalThis.gc?.();
    stands = undefined;
    began = busy();
    start();
    await sleep(SETTLE_MS);
    if (!stands) throw new Error('The home has not come');
    starts[kind].push(stands);
  };

  for (let round = 0; round <= ROUNDS; round++) {
    const client = `bench-${Date.now()}`;
    let phone: ReturnType<typeof createPhone> | undefined;
    await measure('first', () => {
      phone = createPhone(
        { system: 'android', config, hasFirebase: false, locale: 'en-IN', client },
        onPicture,
      );
    });
    await measure('second', () => phone?.restart());
    phone?.stop();
  }
  const unit = measureUnit();
  // A phone has its functions compiled already. Here the first round does that.
  const [first, second] = [starts.first, starts.second].map((times) => median(times.slice(1)) / unit);
  console.log(JSON.stringify({ first, second, unit }));
  process.exit();
}

void main();
