import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { sendAppMetricaDepositCloseEvent } from '@/shared/analytics';

/** Tells once that the player has left the deposit by going back, whichever stack he closed with it. */
export function useCloseEvent(): void {
  const navigation = useNavigation();
  useEffect(() => {
    let isSent = false;
    return navigation.addListener('beforeRemove', ({ data: { action } }) => {
      if (isSent || !navigation.isFocused() || !['POP', 'GO_BACK'].includes(action.type)) return;
      isSent = true;
      sendAppMetricaDepositCloseEvent();
    });
  }, [navigation]);
}
