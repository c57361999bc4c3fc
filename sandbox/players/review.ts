import type { Context } from '../context';

const REVIEW_MS = 5_000;

/** Accepts a proof after a moment, or refuses it while the situation says so. */
export function review({ holds }: Context, settle: (isAccepted: boolean) => void): void {
  const isAccepted = !holds('proof-refused');
  setTimeout(() => settle(isAccepted), REVIEW_MS).unref();
}
