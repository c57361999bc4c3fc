export type BundleIdentity = {
  /** The brand's link scheme. */
  brand: string;
  platform: 'android' | 'ios';
  /** Version of the package that the scripts were made for. */
  version: string;
  build: number;
  /** Of the bundle's file, in hexadecimal digits. */
  sha256: string;
};

/**
 * The text that is signed. It names the build as well as the file, so that an old bundle, or one of another brand,
 * cannot be offered as a newer one.
 */
export const bundleStatement = ({ brand, platform, version, build, sha256 }: BundleIdentity): string =>
  ['script bundle', brand, platform, version, build, sha256].join('\n');
