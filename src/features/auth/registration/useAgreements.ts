import { useEffect, useState } from 'react';
import { useConfigGap } from '@/entities/app-config';
import { errorReporting } from '@/shared/platform/errorReporting';
import { type RegistrationAgreement, readAgreements } from './agreements';

/** What a new player agrees to, and what he has ticked of it. */
export function useAgreements(json: string | null | undefined) {
  const [ticks, setTicks] = useState<ReadonlyMap<RegistrationAgreement['id'], boolean>>(new Map());
  const gap = useConfigGap('registrationAgreements');
  const agreements = readAgreements(json);
  const isUnreadable = !agreements || gap === 'failed';

  useEffect(() => {
    if (isUnreadable)
      errorReporting.captureException(new Error('The registration agreements are unreadable'));
  }, [isUnreadable]);

  const isTicked = ({ id, defaultState = false }: RegistrationAgreement) => ticks.get(id) ?? defaultState;
  return {
    isUnreadable,
    isLoading: gap === 'loading',
    /** Everything required is ticked. */
    isComplete: !gap && !!agreements?.every((agreement) => !agreement.required || isTicked(agreement)),
    agreements: (agreements ?? []).map((agreement) => ({
      ...agreement,
      isTicked: isTicked(agreement),
      toggle: () => setTicks(new Map(ticks).set(agreement.id, !isTicked(agreement))),
    })),
  };
}
