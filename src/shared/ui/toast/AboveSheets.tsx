import type { ReactNode } from 'react';

/** Only iPhones have sheets. */
export const AboveSheets = ({ children }: { children: ReactNode }) => children;
