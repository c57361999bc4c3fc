import { useLazyQuery, useMutation } from '@apollo/client/react';
import {
  NotificationsDocument,
  RegisterDeviceWithPushTokenDocument,
  UpdateUserNotificationSettingsDocument,
} from './api/notifications.federated';

/** The marketing channels that the player has opted out of, asked anew with every run. */
export const useUserNotificationSettings = () =>
  useLazyQuery(NotificationsDocument, { fetchPolicy: 'no-cache' });

export const useUpdateUserNotificationSettings = () => useMutation(UpdateUserNotificationSettingsDocument);

export const useSendNotificationToken = () => useMutation(RegisterDeviceWithPushTokenDocument);
