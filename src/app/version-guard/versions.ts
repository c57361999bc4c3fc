const parse = (version: string): number[] => {
  if (!/^\d+\.\d+\.\d+$/.test(version)) throw new Error('Invalid version format. Expected: X.Y.Z');
  return version.split('.').map(Number);
};

/** Fails for versions of any other form than X.Y.Z. */
export function isVersionUpToDate(current: string, minimum: string): boolean {
  const required = parse(minimum);
  const differences = parse(current).map((part, index) => part - (required[index] ?? 0));
  return (differences.find((difference) => difference !== 0) ?? 0) >= 0;
}

type BuildNumber = string | number | null | undefined;

/** 0 for everything that is no build number. */
export function normalizeVersion(build: BuildNumber): number {
  const number = Number(build);
  return Number.isFinite(number) && number > 0 ? number : 0;
}

export function getHigherVersion(one: BuildNumber, other: BuildNumber): string | undefined {
  const higher = Math.max(normalizeVersion(one), normalizeVersion(other));
  return higher > 0 ? String(higher) : undefined;
}

const isSame = (one: string | null | undefined, other: string): boolean =>
  !!one && one.trim().toLowerCase() === other.trim().toLowerCase();

/** The store update for this application. */
export const selectAppUpdate = <T extends { applicationId?: string | null }>(
  updates: readonly T[] | null | undefined,
  applicationId: string,
): T | undefined => updates?.find((update) => isSame(update.applicationId, applicationId));

/** The script bundle for this version of the package. */
export const selectOtaUpdate = <T extends { nativeVersion?: string | null }>(
  updates: readonly T[] | null | undefined,
  version: string,
): T | undefined => updates?.find((update) => isSame(update.nativeVersion, version));
