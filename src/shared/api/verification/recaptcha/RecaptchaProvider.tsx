import {
  createContext,
  type ReactNode,
  useContext,
  useEffect,
  useLayoutEffect,
  useMemo,
  useState,
} from 'react';
import { StyleSheet, View } from 'react-native';
import { useStore } from 'zustand';
import { errorReporting } from '@/shared/platform/errorReporting';
import { getAppCheckToken } from '../app-check';
import { ReCaptchaV3 } from './ReCaptchaV3';
import { type ConfigSource, createTokenDesk, getActiveSiteKey } from './tokenDesk';
import type { RecaptchaConfig } from './types';

const PAGE_LIMIT_MS = 8_000;

type Operations = ReturnType<typeof createTokenDesk>['operations'] & {
  /** When it changes, screens check again whether they need the page. */
  config: RecaptchaConfig | undefined;
};

export const RecaptchaContext = createContext<Operations | null>(null);

type Props = ConfigSource & {
  children: ReactNode;
  /** Origin under which the hidden page is loaded. */
  baseUrl: string;
};

/** Provides reCAPTCHA to everything below it. Its page is mounted only while a screen needs it. */
export function RecaptchaProvider({ children, config, loadConfig, baseUrl }: Props) {
  const [desk] = useState(() => createTokenDesk({ config, loadConfig }));
  const { attach } = desk;
  useLayoutEffect(() => desk.configure({ config, loadConfig }), [desk, config, loadConfig]);
  useEffect(() => desk.close, [desk]);

  const isRetained = useStore(desk.state, ({ retained }) => retained > 0);
  const loadedConfig = useStore(desk.state, (state) => state.loadedConfig);
  const currentConfig = config ?? loadedConfig;
  const siteKey = getActiveSiteKey(currentConfig);

  const operations = useMemo(() => ({ ...desk.operations, config: currentConfig }), [desk, currentConfig]);

  return (
    <RecaptchaContext value={operations}>
      <View style={styles.fill}>
        {children}
        {isRetained && siteKey && (
          <View style={styles.hidden} aria-hidden>
            <ReCaptchaV3
              ref={attach}
              siteKey={siteKey}
              baseUrl={baseUrl}
              initializationTimeout={PAGE_LIMIT_MS}
              tokenRequestTimeout={PAGE_LIMIT_MS}
              onError={reportWebViewError}
              style={styles.point}
              containerStyle={styles.point}
            />
          </View>
        )}
      </View>
    </RecaptchaContext>
  );
}

const reportWebViewError = (text: string) =>
  errorReporting.captureException(new Error(`recaptcha: ${text}`), { level: 'warning' });

export function useRecaptcha(): Operations {
  const operations = useContext(RecaptchaContext);
  if (!operations) throw new Error('useRecaptcha must be used within RecaptchaProvider');
  return operations;
}

/** Loads the hidden page while a screen is open that may need it, so that it is ready when the player submits. */
export function useRecaptchaSession(): void {
  const operations = useRecaptcha();
  useEffect(() => {
    let release: (() => void) | undefined;
    let isOpen = true;
    const retainIfNeeded = async () => {
      const attested = (await operations.resolveAppCheckMode()) === 'enabled' && (await getAppCheckToken());
      if (!attested && isOpen) release = operations.retain();
    };
    retainIfNeeded();
    return () => {
      isOpen = false;
      release?.();
    };
  }, [operations]);
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  hidden: {
    position: 'absolute',
    width: 1,
    height: 1,
    opacity: 0,
    overflow: 'hidden',
    pointerEvents: 'none',
  },
  point: { width: 1, height: 1, flex: 0 },
});
