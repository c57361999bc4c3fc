import { useState } from 'react';
import { type FormProfile, getProfileFallback } from '../memory/profileFallback';

const isSame = (one: FormProfile | undefined, other: FormProfile | undefined): boolean =>
  one === other ||
  (!!one &&
    !!other &&
    one.id === other.id &&
    JSON.stringify(getProfileFallback(one)) === JSON.stringify(getProfileFallback(other)));

/** The profile is polled. This one changes only when something changes that a form shows. */
export function useStableProfile(profile: FormProfile | null | undefined): FormProfile | undefined {
  const [stable, setStable] = useState(profile ?? undefined);
  if (isSame(stable, profile ?? undefined)) return stable;
  setStable(profile ?? undefined);
  return profile ?? undefined;
}
