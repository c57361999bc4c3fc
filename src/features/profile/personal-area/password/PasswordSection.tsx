import { useState } from 'react';
import { useProfile } from '@/entities/profile';
import { PasswordChanging } from './PasswordChanging';
import { PasswordSet } from './PasswordSet';

/** The first password of an account, or another one. A profile that changes under the form does not change the form. */
export function PasswordSection() {
  const profile = useProfile((state) => state.profile);
  const [isFirst, setFirst] = useState<boolean>();
  if (isFirst === undefined && profile) setFirst(profile.hasPassword === false);
  // The next form follows the profile again.
  const startOver = () => setFirst(undefined);
  return isFirst ? <PasswordSet onLeave={startOver} /> : <PasswordChanging onLeave={startOver} />;
}
