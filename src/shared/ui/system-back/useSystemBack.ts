import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useEffectEvent } from 'react';
import { subscribeToBack } from './subscribeToBack';

/**
 * Handles the system's back action for something above its screen, such as a sheet or a menu, while that is open.
 * Ignored while another screen covers this one. Dialogs don't need it: the system sends them the action.
 */
export function useSystemBack(isOpen: boolean, onBack: () => void): void {
  const navigation = useContext(NavigationContext);
  const answer = useEffectEvent(() => {
    if (navigation && !navigation.isFocused()) return false;
    onBack();
    return true;
  });
  useEffect(() => (isOpen ? subscribeToBack(() => answer(), navigation) : undefined), [isOpen, navigation]);
}
