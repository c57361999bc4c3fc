import { type RouteProp, useRoute } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import type { ProfileStackParamList, ProfileStackRoutes } from '@/navigation/routes';
import { useProfileNavigation } from '../useProfileNavigation';

/** Longer than any transition. A browser has none, and a phone doesn't report one that ended earlier. */
const TRANSITION_LIMIT_MS = 800;

/**
 * Asks for the verification of a DinaCard once, after a new withdrawal has opened this screen and the transition has
 * ended.
 */
export function useDinaPrompt() {
  const navigation = useProfileNavigation();
  const { params } = useRoute<RouteProp<ProfileStackParamList, typeof ProfileStackRoutes.Withdrawal>>();
  const isWanted = params?.showDinaVerification === true;
  const [isVisible, setVisible] = useState(false);

  useEffect(() => {
    if (!isWanted) return undefined;
    const show = () => {
      navigation.setParams({ showDinaVerification: undefined });
      setVisible(true);
    };
    const timer = setTimeout(show, TRANSITION_LIMIT_MS);
    const stop = navigation.addListener('transitionEnd', ({ data }) => {
      if (!data.closing) show();
    });
    return () => {
      clearTimeout(timer);
      stop();
    };
  }, [isWanted, navigation]);

  return { isVisible, close: () => setVisible(false) };
}
