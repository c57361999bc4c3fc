import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { sendAppMetricaDepositCloseEvent } from '@/shared/analytics';

/** Sends the event once when the player leaves the deposit by going back. */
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
