import { type ReactNode, useEffect, useMemo } from 'react';
import { type RemoteAppConfig, readAppConfig, useAppConfig } from '@/entities/app-config';
import { type RecaptchaConfig, RecaptchaProvider } from '@/shared/api/verification/recaptcha';
import { AppConfig, siteOriginBehind } from '@/shared/config';
import { errorReporting } from '@/shared/platform/errorReporting';

/** The part of the server's configuration that reCAPTCHA and device attestation need. */
export const recaptchaConfigOf = (
  recaptcha: RemoteAppConfig['recaptchaConfiguration'],
  mode: string | null | undefined,
): RecaptchaConfig => ({
  enabled: !!recaptcha?.enabled && !!AppConfig.RECAPTCHA_SCRIPT_URL,
  siteKey: recaptcha?.siteKey ?? null,
  appCheckMode: mode === 'enabled' || mode === 'observe' ? mode : 'off',
});

/** The bot check knows the site by its host alone, so the port is left out. */
const baseUrl =
  siteOriginBehind(AppConfig.FEDERATED_APOLLO_URL)?.replace(/:\d+$/, '') ?? AppConfig.SITE_ORIGIN;

let isMissingScriptReported = false;

export function RecaptchaWrapper({ children }: { children: ReactNode }) {
  const { config, refetch } = useAppConfig();
  const isKnown = config !== undefined;
  const recaptcha = config?.recaptchaConfiguration;
  const mode = config?.appCheckConfiguration?.mode;
  // Memoised: a new object makes open screens check again whether they need the hidden page.
  const current = useMemo(
    () => (isKnown ? recaptchaConfigOf(recaptcha, mode) : undefined),
    [isKnown, recaptcha, mode],
  );

  const isScriptMissing = !!recaptcha?.enabled && !AppConfig.RECAPTCHA_SCRIPT_URL;
  useEffect(() => {
    if (!isScriptMissing || isMissingScriptReported) return;
    isMissingScriptReported = true;
    errorReporting.captureException(
      new Error('The server refuses to send one-time codes: RECAPTCHA_SCRIPT_URL is not set'),
    );
  }, [isScriptMissing]);

  const loadConfig = async () => {
    const answer = await refetch().catch(() => undefined);
    const loaded = readAppConfig(answer?.data);
    return loaded && recaptchaConfigOf(loaded.recaptchaConfiguration, loaded.appCheckConfiguration?.mode);
  };

  return (
    <RecaptchaProvider config={current} loadConfig={loadConfig} baseUrl={baseUrl}>
      {children}
    </RecaptchaProvider>
  );
}
