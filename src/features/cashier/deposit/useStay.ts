import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import type { DepositStackParamList } from '@/navigation/routes';
import { isHeld, useDeposits } from '../deposits';

/** While a payment is running, what was open stays open, even if data reloads. */
export function useStaysOpen(isOpen: boolean): boolean {
  const mustStay = useDeposits(isHeld);
  const [wasOpen, setWasOpen] = useState(isOpen);
  const isStillOpen = isOpen || (wasOpen && mustStay);
  if (isStillOpen !== wasOpen) setWasOpen(isStillOpen);
  return isStillOpen;
}

/** Disables the back gesture while a payment is running. */
export function useBackGestureLock(): void {
  const navigation = useNavigation<NavigationProp<DepositStackParamList>>();
  const mustStay = useDeposits(isHeld);
  useEffect(() => {
    const setGesture = (gestureEnabled: boolean) =>
      (navigation.getParent() ?? navigation).setOptions({ gestureEnabled } as object);
    setGesture(!mustStay);
    return () => setGesture(true);
  }, [navigation, mustStay]);
}
