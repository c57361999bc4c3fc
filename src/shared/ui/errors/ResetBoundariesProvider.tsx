import { type ReactNode, useContext } from 'react';
import { ResetKeyContext } from '@/shared/lib/resetKey';

/** Boundaries below that read this key reset when it rises. */
export const ResetBoundariesProvider = ({
  resetKey,
  children,
}: {
  resetKey: number;
  children?: ReactNode;
}) => <ResetKeyContext.Provider value={resetKey}>{children}</ResetKeyContext.Provider>;

export const useResetBoundariesKey = (): number => useContext(ResetKeyContext);
