import { createContext } from 'react';
import { phoneMaskConfigOf } from '@/shared/lib/phoneMaskConfig';

/** How phone fields write numbers. The application fills it once the market's configuration is there. */
export const PhoneMaskContext = createContext(phoneMaskConfigOf(undefined));
