import { createContext, type ReactNode, useContext } from 'react';

const ResetBoundariesContext = createContext(0);

/** Boundaries below that watch the key leave their error state when it rises. */
export const ResetBoundariesProvider = ({
  resetKey,
  children,
}: {
  resetKey: number;
  children?: ReactNode;
}) => <ResetBoundariesContext.Provider value={resetKey}>{children}</ResetBoundariesContext.Provider>;

export const useResetBoundariesKey = (): number => useContext(ResetBoundariesContext);
