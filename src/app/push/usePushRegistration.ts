import { useEffect } from 'react';
import { useDeviceId } from '@/entities/device';
import { useNotificationTokenStore } from '@/entities/notifications';
import { useProfile } from '@/entities/profile';

/** Sends the push token and the player's id to the server whenever one of them changes. */
export function usePushRegistration(): void {
  const { deviceId, linkDeviceToUser } = useDeviceId();
  const { pushToken, setNotificationToken } = useNotificationTokenStore();
  const playerId = useProfile((state) => state.profile?.id);

  useEffect(() => {
    if (pushToken && deviceId && playerId !== undefined) void linkDeviceToUser(pushToken, playerId);
  }, [pushToken, deviceId, playerId, linkDeviceToUser]);

  useEffect(() => {
    if (pushToken && deviceId) void setNotificationToken(pushToken, deviceId);
  }, [pushToken, deviceId, setNotificationToken]);
}
