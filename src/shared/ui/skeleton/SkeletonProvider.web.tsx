import { createContext, type ReactNode, useContext } from 'react';

const PulseContext = createContext<boolean | null>(null);

type Props = { children: ReactNode };

export const SkeletonProvider = ({ children }: Props) => (
  <PulseContext.Provider value={!matchMedia('(prefers-reduced-motion: reduce)').matches}>
    {children}
  </PulseContext.Provider>
);

/** Placeholders below don't pulse: nothing is loading. */
export const RestingSkeletons = ({ children }: Props) => (
  <PulseContext.Provider value={false}>{children}</PulseContext.Provider>
);

/** Whether placeholders pulse here; the browser animates them. */
export function useSkeletonAnimation(): boolean {
  const isPulsing = useContext(PulseContext);
  if (isPulsing === null) throw new Error('useSkeletonAnimation must be used within SkeletonProvider');
  return isPulsing;
}
