import { ContactMode } from '@/shared/api/federated';
import type { RemoteAppConfig } from './useAppConfig';

/** How players of this market sign in and register. Any part of it may be missing. */
type AuthConfiguration = Partial<NonNullable<RemoteAppConfig['authConfiguration']>> | null | undefined;

type LoginType = 'password' | 'otp';

const findType = (configuration: AuthConfiguration, type: string) =>
  configuration?.registrationAvailableTypes?.find((available) => available.type === type);

/** Registration types in the server's order. */
export const getEnabledTypes = (configuration: AuthConfiguration): string[] =>
  configuration?.registrationAvailableTypes?.flatMap(({ type }) => type ?? []) ?? [];

export const getEnabledLoginTypes = (configuration: AuthConfiguration): LoginType[] =>
  configuration?.loginAvailableTypes?.filter((type) => type === 'password' || type === 'otp') ?? [];

const FIELD_MODES = {
  [ContactMode.Email]: 'email',
  [ContactMode.Phone]: 'phone',
  [ContactMode.EmailOrPhone]: 'auto',
  [ContactMode.EmailAndPhone]: 'auto',
} as const;

/** What the contact field of a registration type takes; a login takes that of the type of the same name. */
export function getModeForType(configuration: AuthConfiguration, type: string) {
  const contactMode = findType(configuration, type)?.contactMode;
  return contactMode ? FIELD_MODES[contactMode] : undefined;
}

/** The registration asks for a phone number and an e-mail address, each in a field of its own. */
export const isDualContactMode = (configuration: AuthConfiguration, type: string): boolean =>
  findType(configuration, type)?.contactMode === ContactMode.EmailAndPhone;

export const isPasswordRegistrationEnabled = (configuration: AuthConfiguration): boolean =>
  findType(configuration, 'password') !== undefined;

/** Only a whole number of seconds is a delay. */
export const getRegistrationRedirectDelayMs = (seconds: unknown): number =>
  typeof seconds === 'number' && Number.isInteger(seconds) && seconds > 0 ? seconds * 1000 : 0;
