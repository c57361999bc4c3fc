import { memo, type ReactNode } from 'react';

/** Leaves its content as it was drawn last for as long as it is held. */
export const Held = memo(
  function Held({ children }: { isHeld: boolean; children: ReactNode }) {
    return children;
  },
  (_, { isHeld }) => isHeld,
);
