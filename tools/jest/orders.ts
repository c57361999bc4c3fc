import { configureGlobal } from 'fast-check';

/** The same orders in each run: a check fails for a change, never by chance. `SEED=7 npx jest …` tries others. */
configureGlobal({ seed: Number(process.env.SEED ?? 1) });
