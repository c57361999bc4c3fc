import { useEffect, useState } from 'react';
import { useTranslation } from '@/shared/i18n';
import { getPresentKey, getProgress } from './depositViews';
import { useDeposits } from './useDeposits';

const STEP_MS = 4_000;

const TEXTS = {
  redirect: ['redirectPhase1', 'redirectPhase2', 'redirectPhase3'],
  'no-redirect': ['noRedirectPhase1', 'noRedirectPhase2', 'noRedirectPhase3'],
} as const;

/** What the button says while a deposit is running. The texts change, so that the player sees progress. */
export function useDepositLoading() {
  const { t } = useTranslation('depositScreen');
  const mode = useDeposits(getProgress);
  const subject = `${useDeposits(getPresentKey)} ${mode}`;
  const [steps, setSteps] = useState({ subject, count: 0 });
  const count = steps.subject === subject ? steps.count : 0;

  useEffect(() => {
    if (!mode) return undefined;
    const move = () => setSteps((now) => ({ subject, count: now.subject === subject ? now.count + 1 : 1 }));
    const timer = setInterval(move, STEP_MS);
    return () => clearInterval(timer);
  }, [mode, subject]);

  if (!mode) return { isLoading: false, loadingText: '' };
  const texts = TEXTS[mode];
  // The texts for a payment page repeat; the instructions for the phone stop at the last one.
  const phase = mode === 'redirect' ? count % texts.length : Math.min(count, texts.length - 1);
  return { isLoading: true, loadingText: t(texts[phase] ?? 'loading') };
}
