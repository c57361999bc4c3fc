import type { ReactNode } from 'react';

/** Only iPhones have sheets. */
export const SheetEdges = ({ children }: { children: ReactNode }) => children;
