import { useEffect, useState } from 'react';
import { useTranslation } from '@/shared/i18n';
import { lifecycle } from '@/shared/platform/lifecycle';

const STEP_MS = 4_000;
/** After this nothing new can be said: the payment is in the player's hands. */
const END_MS = 3 * STEP_MS;

const TEXTS = {
  redirect: ['redirectPhase1', 'redirectPhase2', 'redirectPhase3'],
  'no-redirect': ['noRedirectPhase1', 'noRedirectPhase2', 'noRedirectPhase3'],
  pending: ['loading'],
} as const;

type Progress = { readonly mode: keyof typeof TEXTS; readonly phase: number };

/** What the button tells while a deposit is on its way: texts that change, so that the player sees it move. */
export function useDepositLoading() {
  const { t } = useTranslation('depositScreen');
  const [progress, setProgress] = useState<Progress>();
  const [{ clear, add }] = useState(createTimers);
  useEffect(() => clear, [clear]);

  const begin = (mode: Progress['mode']) => {
    clear();
    setProgress({ mode, phase: 0 });
  };

  const stopDepositLoading = () => {
    clear();
    setProgress(undefined);
  };

  return {
    isLoading: progress !== undefined,
    loadingText: progress ? t(TEXTS[progress.mode][progress.phase] ?? 'loading') : '',

    /** While the server looks for the payment page; goes round until it is stopped. */
    startDepositLoading() {
      begin('redirect');
      const timer = setInterval(
        () => setProgress((now) => now && { ...now, phase: (now.phase + 1) % TEXTS.redirect.length }),
        STEP_MS,
      );
      add(() => clearInterval(timer));
    },

    setDepositPending: () => begin('pending'),

    /** While the player confirms the payment on his phone; ends by itself. */
    startNoRedirectLoading() {
      begin('no-redirect');
      for (const phase of [1, 2]) {
        const timer = setTimeout(() => setProgress({ mode: 'no-redirect', phase }), phase * STEP_MS);
        add(() => clearTimeout(timer));
      }
      const end = setTimeout(stopDepositLoading, END_MS);
      add(() => clearTimeout(end));
    },

    stopDepositLoading,

    /** Another application has the payment page: goes on until the player comes back, or has never left. */
    holdForExternalRedirect() {
      let hasLeft = false;
      const end = setTimeout(stopDepositLoading, END_MS);
      add(() => clearTimeout(end));
      add(
        lifecycle.subscribe((state) => {
          if (state === 'active') {
            if (hasLeft) stopDepositLoading();
          } else {
            hasLeft = true;
            clearTimeout(end);
          }
        }),
      );
    },
  };
}

/** Everything that may still change the progress, to be ended together. */
function createTimers() {
  const ends = new Set<() => void>();
  return {
    add: (end: () => void) => void ends.add(end),
    clear() {
      for (const end of ends) end();
      ends.clear();
    },
  };
}
