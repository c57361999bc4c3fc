import { configureGlobal } from 'fast-check';

/**
 * The same orders in each run, so that a test fails because of a change and never by chance. `SEED=7 npx jest …`
 * tries others.
 */
configureGlobal({ seed: Number(process.env.SEED ?? 1) });
