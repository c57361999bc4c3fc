import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import type { DepositStackParamList } from '@/navigation/routes';

/** While a payment is under way, nothing that loads anew takes the form away, and no gesture closes the deposit. */
export function useStay(mustStay: boolean, onHold: (isHeld: boolean) => void): void {
  const navigation = useNavigation<NavigationProp<DepositStackParamList>>();
  const hold = useEffectEvent((isHeld: boolean) => {
    onHold(isHeld);
    (navigation.getParent() ?? navigation).setOptions({ gestureEnabled: !isHeld } as object);
  });
  useEffect(() => hold(mustStay), [mustStay]);
  useEffect(() => () => hold(false), []);
}
