import type { ReactNode } from 'react';
import { FullWindowOverlay } from 'react-native-screens';

/** A layer above the sheets that have opened before it. Screen readers still reach what lies below. */
export const AboveSheets = ({ children }: { children: ReactNode }) => (
  <FullWindowOverlay unstable_accessibilityContainerViewIsModal={false}>{children}</FullWindowOverlay>
);
