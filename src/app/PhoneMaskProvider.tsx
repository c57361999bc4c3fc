import type { PropsWithChildren } from 'react';
import { usePhoneMaskConfig } from '@/entities/app-config';
import { PhoneMaskContext } from '@/shared/ui';

/** Tells the phone fields below how the market's numbers are written. */
export const PhoneMaskProvider = ({ children }: PropsWithChildren) => (
  <PhoneMaskContext value={usePhoneMaskConfig()}>{children}</PhoneMaskContext>
);
