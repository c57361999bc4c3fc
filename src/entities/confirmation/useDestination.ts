import { useContext } from 'react';
import { formatKnownPhone } from '@/shared/lib/phoneMaskConfig';
import { PhoneMaskContext } from '@/shared/ui';

/** The e-mail address or phone number that a code was sent to, as players write it. */
export function useDestination(source: string): string {
  const phoneMask = useContext(PhoneMaskContext);
  return source.includes('@') ? source : formatKnownPhone(source, phoneMask);
}
