import { useIsFocused } from '@react-navigation/native';
import { useAppActive } from '@/shared/lib/useAppActive';

/** Whether the player looks at the screen: nothing opens behind his back. */
export function useIsSeen(): boolean {
  const isFocused = useIsFocused();
  const isActive = useAppActive();
  return isFocused && isActive;
}
