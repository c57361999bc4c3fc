import { useState } from 'react';
import { isRichTextEmpty } from '@/shared/ui';

/**
 * The player's consent to the terms of a payment. `terms` is undefined until the casino has told whether there are
 * any, and until then nothing may be sent either.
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
    /** The player has wanted to send the form without his consent. */
    isTermsMissed: isMissed && isTermsBlocking,
    /** Call it when the player wants to send the form: the field then says that it is in the way. */
    remindOfTerms: () => setMissed(true),
  };
}

export type TermsAgreement = ReturnType<typeof useTermsAgreement>;
