import { createContext } from 'react';
import { phoneMaskConfigOf } from '@/shared/lib/phoneMaskConfig';

/** How phone fields format numbers. Provided once the market's configuration has loaded. */
export const PhoneMaskContext = createContext(phoneMaskConfigOf(undefined));
