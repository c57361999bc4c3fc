// Provides reCAPTCHA tokens, one at a time, through a hidden page that is mounted only while it is needed.
// - The provider renders the page while `state.retained` is above 0 and passes its handle to `attach`.
// - If a token fails, it is requested once more: on a new page, or on the same one while that is still loading.

import { createStore } from 'zustand/vanilla';
import { withTimeout } from '@/shared/lib/withTimeout';
import { errorReporting } from '@/shared/platform/errorReporting';
import { createRecaptchaError, RECAPTCHA_ERROR_CODE } from './errors';
import type { RecaptchaHandle } from './hiddenPage';
import type { AppCheckMode, RecaptchaConfig } from './types';

const MOUNT_LIMIT_MS = 10_000;
const RESET_LIMIT_MS = 10_000;
const SLOW_PAGE_STAY_MS = 60_000;

/** The provider's values, always those of its latest render. */
export type ConfigSource = {
  config: RecaptchaConfig | undefined;
  loadConfig: () => Promise<RecaptchaConfig | undefined>;
};

type HandleWaiter = {
  resolve: (handle: RecaptchaHandle) => void;
  reject: (error: Error) => void;
  timer: ReturnType<typeof setTimeout>;
};

export const getActiveSiteKey = (config: RecaptchaConfig | undefined): string | undefined =>
  (config?.enabled && config.siteKey) || undefined;

export function createTokenDesk(source: ConfigSource) {
  const state = createStore<{ retained: number; loadedConfig?: RecaptchaConfig }>(() => ({ retained: 0 }));
  let handle: RecaptchaHandle | null = null;
  const waiters = new Set<HandleWaiter>();
  let queue: Promise<unknown> = Promise.resolve();
  let configLoad: Promise<RecaptchaConfig> | undefined;

  const unavailable = (text: string) => createRecaptchaError(RECAPTCHA_ERROR_CODE.WEBVIEW_UNAVAILABLE, text);

  async function loadConfig(): Promise<RecaptchaConfig> {
    const loadedConfig = await source.loadConfig();
    if (!loadedConfig) {
      throw createRecaptchaError(
        RECAPTCHA_ERROR_CODE.CONFIG_UNAVAILABLE,
        'App config is unavailable, cannot decide whether reCAPTCHA is required',
      );
    }
    state.setState({ loadedConfig });
    return loadedConfig;
  }

  function joinConfigLoad(): Promise<RecaptchaConfig> {
    configLoad ??= loadConfig().finally(() => {
      configLoad = undefined;
    });
    return configLoad;
  }

  const getConfig = async () => source.config ?? state.getState().loadedConfig ?? joinConfigLoad();

  function whenPageMounted(): Promise<RecaptchaHandle> {
    if (handle) return Promise.resolve(handle);
    return new Promise((resolve, reject) => {
      const waiter: HandleWaiter = {
        resolve,
        reject,
        timer: setTimeout(() => {
          waiters.delete(waiter);
          reject(unavailable('reCAPTCHA WebView did not mount in time'));
        }, MOUNT_LIMIT_MS),
      };
      waiters.add(waiter);
    });
  }

  async function reload(page: RecaptchaHandle, action: string, error: unknown): Promise<void> {
    errorReporting.addBreadcrumb({
      category: 'recaptcha',
      level: 'warning',
      message: 'reCAPTCHA token request failed, reloading WebView',
      data: { action, attempt: 1, error: error instanceof Error ? error.message : String(error) },
    });
    await withTimeout(
      page.reset().catch(() => {}),
      RESET_LIMIT_MS,
    );
  }

  async function requestToken(action: string): Promise<string> {
    const firstPage = await whenPageMounted();
    try {
      return await firstPage.getToken(action);
    } catch (error) {
      if (!firstPage.isLoading()) await reload(firstPage, action, error);
    }
    const page = await whenPageMounted();
    try {
      return await page.getToken(action);
    } catch (error) {
      errorReporting.captureException(error, { tags: { recaptchaAction: action } });
      throw error;
    }
  }

  function retain(): () => void {
    const change = (by: number) => state.setState(({ retained }) => ({ retained: retained + by }));
    let held = true;
    change(1);
    return () => {
      if (held) change(-1);
      held = false;
    };
  }

  async function executeRecaptcha(action: string): Promise<string> {
    const release = retain();
    try {
      const config = await getConfig();
      if (getActiveSiteKey(config)) {
        const token = queue.then(() => requestToken(action));
        queue = token.catch(() => {});
        return await token;
      }
      if (config.enabled) {
        errorReporting.captureException(new Error('recaptcha: enabled in app config but siteKey is empty'), {
          level: 'warning',
        });
      }
      return '';
    } finally {
      // The next press goes on with a page that is still loading.
      if (handle?.isLoading()) setTimeout(release, SLOW_PAGE_STAY_MS);
      else release();
    }
  }

  return {
    state,
    operations: {
      /** The token of an action, "" when the bot check is off. */
      executeRecaptcha,
      /** Keeps the hidden page loaded until the returned function is called. */
      retain,
      /** A configuration that cannot be read counts as the strictest mode. */
      resolveAppCheckMode: (): Promise<AppCheckMode> =>
        getConfig().then(
          (config) => config.appCheckMode,
          () => 'enabled',
        ),
      refreshVerificationConfig: () => {
        joinConfigLoad().catch(() => {});
      },
    },
    configure(next: ConfigSource) {
      source = next;
    },
    attach(next: RecaptchaHandle | null) {
      handle = next;
      if (!next) return;
      for (const waiter of waiters) {
        clearTimeout(waiter.timer);
        waiter.resolve(next);
      }
      waiters.clear();
    },
    close() {
      for (const waiter of waiters) {
        clearTimeout(waiter.timer);
        waiter.reject(unavailable('RecaptchaProvider unmounted'));
      }
      waiters.clear();
    },
  };
}
