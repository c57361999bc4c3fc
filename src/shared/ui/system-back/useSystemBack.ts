import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useEffectEvent } from 'react';
import { subscribeToBack } from './subscribeToBack';

/**
 * Gives the system's back action to something that lies over its screen, such as a sheet or a menu, while that is
 * open. A screen that another one covers keeps out of it. Dialogs need no help: the system gives them the action.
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
