import { useState } from 'react';
import { isRichTextEmpty } from '@/shared/ui';

/**
 * The player's consent to the terms of a payment. `terms` is undefined until it is known whether there are any; until
 * then nothing may be sent either.
 */
export function useTermsAgreement(terms: string | null | undefined) {
  const [termsAccepted, setTermsAccepted] = useState(false);
  const [isMissed, setMissed] = useState(false);
  const hasTerms = !isRichTextEmpty(terms);
  const isTermsBlocking = terms === undefined || (hasTerms && !termsAccepted);
  return {
    /** The terms, if there is something to read. */
    terms: hasTerms ? terms : undefined,
    termsAccepted,
    setTermsAccepted,
    isTermsBlocking,
    /** The player has tried to send the form without consent. */
    isTermsMissed: isMissed && isTermsBlocking,
    /** Call it when the player tries to send the form: the field then shows that consent is missing. */
    remindOfTerms: () => setMissed(true),
  };
}

export type TermsAgreement = ReturnType<typeof useTermsAgreement>;
