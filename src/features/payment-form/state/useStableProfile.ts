import { useState } from 'react';
import { type FormProfile, getProfileFallback } from '../memory/profileFallback';

const isSame = (one: FormProfile | undefined, other: FormProfile | undefined): boolean =>
  one === other ||
  (!!one &&
    !!other &&
    one.id === other.id &&
    JSON.stringify(getProfileFallback(one)) === JSON.stringify(getProfileFallback(other)));

/** The profile arrives again at every poll; a form need not hear of it while nothing that it shows has changed. */
export function useStableProfile(profile: FormProfile | null | undefined): FormProfile | undefined {
  const [stable, setStable] = useState(profile ?? undefined);
  if (isSame(stable, profile ?? undefined)) return stable;
  setStable(profile ?? undefined);
  return profile ?? undefined;
}
