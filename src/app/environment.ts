import builds from '@/shared/config/builds.json';

/** Name under which this build's error reports are filed. */
export const environmentOf = (applicationId: string): string =>
  Object.values(builds).find((build) => build.applicationId === applicationId)?.environment ?? 'development';
