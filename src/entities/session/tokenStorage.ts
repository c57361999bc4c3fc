/**
 * The token pair in the system's secure store. Reads and writes are queued. A write asks for the present pair when
 * its turn comes, so one that waited behind a sign-out stores nothing.
 */
import { errorReporting } from '@/shared/platform/errorReporting';
import { secureStore } from '@/shared/platform/secureStore';
import { storage } from '@/shared/platform/storage';
import type { TokenPair } from './sessionMachine';

const SERVICE = 'AUTH_TOKENS_SERVICE';
const USERNAME = 'AUTH_TOKENS';

// Earlier versions kept the access token in the default entry and the refresh token in one of its own.
const LEGACY_REFRESH_SERVICE = 'REFRESH_TOKEN_SERVICE';
const LEGACY_MIGRATED_KEY = 'authTokensLegacyMigrated';
const LEGACY_CLEARED_KEY = 'authTokensLegacyCleared';

/** Set while entries of an ended session may be left: they are never read again. */
const DISCARDED_KEY = 'authTokensDiscarded';

let queue: Promise<unknown> = Promise.resolve();
let reading: Promise<TokenPair | undefined> | undefined;

function enqueue<T>(job: () => Promise<T>): Promise<T> {
  const result = queue.then(job);
  queue = result.catch(() => {});
  return result;
}

/** The stored pair; callers share one read. Fails when the secure store does. */
export function readTokenPair(): Promise<TokenPair | undefined> {
  if (reading) return reading;
  const mine = enqueue(readStoredPair).finally(() => {
    if (reading === mine) reading = undefined;
  });
  reading = mine;
  return mine;
}

/** Makes the secure store hold the present pair, or nothing when there is none. Rejects when the store fails. */
export function syncTokenPair(getPair: () => TokenPair | undefined): Promise<void> {
  // A read that still runs belongs to the previous session.
  reading = undefined;
  // The application may be closed before the entries are gone.
  if (!getPair()) storage.set(DISCARDED_KEY, true);
  return enqueue(async () => {
    const pair = getPair();
    if (!pair) return clearAllEntries();
    try {
      await writeEntry(pair);
    } catch (failure) {
      // What is stored is not the present pair, so it is of no use to the next start.
      await clearAllEntries().catch(() => {});
      throw failure;
    }
  });
}

async function readStoredPair(): Promise<TokenPair | undefined> {
  // iOS keeps these entries when the application is deleted: a new installation starts signed out.
  const isLeftBehind = storage.startedEmpty && !storage.getBoolean(LEGACY_MIGRATED_KEY);
  if (isLeftBehind || storage.getBoolean(DISCARDED_KEY)) {
    await clearAllEntries().catch((failure) => errorReporting.captureException(failure));
    return undefined;
  }
  const entry = await secureStore.read(SERVICE);
  if (!entry && !storage.getBoolean(LEGACY_MIGRATED_KEY)) return migrateLegacyPair();

  storage.set(LEGACY_MIGRATED_KEY, true);
  if (!storage.getBoolean(LEGACY_CLEARED_KEY)) await clearLegacyEntries().catch(() => {});
  if (!entry) return undefined;

  const pair = parseTokenPair(entry.password);
  if (!pair) {
    errorReporting.addBreadcrumb({
      category: 'auth.storage',
      level: 'warning',
      message: 'Discarded malformed token entry',
    });
    await secureStore.remove(SERVICE).catch(() => {});
  }
  return pair;
}

async function migrateLegacyPair(): Promise<TokenPair | undefined> {
  const pair = {
    accessToken: (await secureStore.read())?.password ?? '',
    refreshToken: (await secureStore.read(LEGACY_REFRESH_SERVICE))?.password ?? '',
  };
  const isComplete = isTokenPair(pair);
  if (isComplete) {
    try {
      await writeEntry(pair);
    } catch (failure) {
      // The old entries still work, and the next start retries the migration.
      errorReporting.captureException(failure);
      return pair;
    }
  }
  storage.set(LEGACY_MIGRATED_KEY, true);
  if (pair.accessToken || pair.refreshToken) {
    await clearLegacyEntries().catch((failure) => errorReporting.captureException(failure));
  } else {
    storage.set(LEGACY_CLEARED_KEY, true);
  }
  return isComplete ? pair : undefined;
}

async function writeEntry(pair: TokenPair): Promise<void> {
  if (!isTokenPair(pair)) throw new Error('Refusing to store an incomplete token pair');
  const { accessToken, refreshToken } = pair;
  await secureStore.write(USERNAME, JSON.stringify({ accessToken, refreshToken }), SERVICE);
  storage.set(LEGACY_MIGRATED_KEY, true);
  storage.remove(DISCARDED_KEY);
}

async function clearAllEntries(): Promise<void> {
  storage.set(DISCARDED_KEY, true);
  storage.set(LEGACY_MIGRATED_KEY, true);
  await allDone([secureStore.remove(SERVICE), clearLegacyEntries()]);
  storage.remove(DISCARDED_KEY);
}

async function clearLegacyEntries(): Promise<void> {
  await allDone([secureStore.remove(), secureStore.remove(LEGACY_REFRESH_SERVICE)]);
  storage.set(LEGACY_CLEARED_KEY, true);
}

/** Waits for all, then rejects with the first failure. */
async function allDone(jobs: Promise<void>[]): Promise<void> {
  const failed = (await Promise.allSettled(jobs)).find((result) => result.status === 'rejected');
  if (failed) throw failed.reason;
}

function parseTokenPair(text: string): TokenPair | undefined {
  try {
    const value: unknown = JSON.parse(text);
    return isTokenPair(value) ? value : undefined;
  } catch {
    return undefined;
  }
}

function isTokenPair(value: unknown): value is TokenPair {
  return (
    typeof value === 'object' &&
    value !== null &&
    isToken((value as Partial<TokenPair>).accessToken) &&
    isToken((value as Partial<TokenPair>).refreshToken)
  );
}

const isToken = (value: unknown) => typeof value === 'string' && value !== '';
