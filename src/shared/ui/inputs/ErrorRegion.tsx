import { type ReactNode, useEffect } from 'react';
import { AccessibilityInfo, Platform, View } from 'react-native';

type Props = {
  error?: string;
  children: ReactNode;
};

/** The line below a field. Screen readers read an error when it appears there. */
export function ErrorRegion({ error, children }: Props) {
  useEffect(() => {
    // iOS has no live regions.
    if (error && Platform.OS === 'ios') AccessibilityInfo.announceForAccessibility(error);
  }, [error]);
  return <View aria-live="polite">{children}</View>;
}
