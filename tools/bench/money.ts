/** Time to format 10,000 amounts: `npm run bench:money`. Fails above the limit. */
import { formatMoney } from '../../src/shared/lib/money';

const AMOUNTS = 10_000;
const LIMIT_MS = 50;
const currencies = ['INR', 'KES', 'PLN', 'ARS'];

function measure(): number {
  const start = performance.now();
  for (let i = 0; i < AMOUNTS; i++) formatMoney(i * 1234.567, currencies[i % currencies.length]);
  return performance.now() - start;
}

const first = measure();
const fastest = Math.min(...Array.from({ length: 10 }, measure));
console.log(`${AMOUNTS} amounts: first run ${first.toFixed(1)} ms, fastest ${fastest.toFixed(1)} ms`);
// The fastest run is the one with the least disturbance by other work.
if (fastest > LIMIT_MS) {
  console.error(`Every run takes longer than ${LIMIT_MS} ms`);
  process.exitCode = 1;
}
