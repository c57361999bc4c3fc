import { useEffect } from 'react';
import { useDeviceId } from '@/entities/device';
import { useNotificationTokenStore } from '@/entities/notifications';
import { useProfile } from '@/entities/profile';

/** Tells the server where to reach this device, and whose device it is, each time one of these changes. */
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
