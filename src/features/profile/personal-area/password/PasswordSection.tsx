import { useState } from 'react';
import { useProfile } from '@/entities/profile';
import { PasswordChanging } from './PasswordChanging';
import { PasswordSet } from './PasswordSet';

/**
 * Sets the first password of an account, or changes it. If the profile changes meanwhile, the form stays as it is.
 */
export function PasswordSection() {
  const profile = useProfile((state) => state.profile);
  const [isFirst, setFirst] = useState<boolean>();
  if (isFirst === undefined && profile) setFirst(profile.hasPassword === false);
  // The next form follows the profile again.
  const startOver = () => setFirst(undefined);
  return isFirst ? <PasswordSet onLeave={startOver} /> : <PasswordChanging onLeave={startOver} />;
}
