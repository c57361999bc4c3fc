import { memo, type ReactNode } from 'react';

/** Does not re-render its content while `isHeld`. */
export const Held = memo(
  function Held({ children }: { isHeld: boolean; children: ReactNode }) {
    return children;
  },
  (_, { isHeld }) => isHeld,
);
