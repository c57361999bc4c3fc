import { type RouteProp, useIsFocused, useRoute } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import type { ProfileStackParamList, ProfileStackRoutes } from '@/navigation/routes';
import { useProfileNavigation } from '../useProfileNavigation';

/** Longer than any transition. The browser has none, and a phone tells nothing of one that has ended before. */
const TRANSITION_LIMIT_MS = 800;

/** Asks for the verification of a DinaCard once, when a new withdrawal has led here and the screen has come to rest. */
export function useDinaPrompt() {
  const navigation = useProfileNavigation();
  const { params } = useRoute<RouteProp<ProfileStackParamList, typeof ProfileStackRoutes.Withdrawal>>();
  const isWanted = useIsFocused() && params?.showDinaVerification === true;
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
