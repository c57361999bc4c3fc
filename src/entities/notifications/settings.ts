import { useLazyQuery, useMutation } from '@apollo/client/react';
import {
  NotificationsDocument,
  RegisterDeviceWithPushTokenDocument,
  UpdateUserNotificationSettingsDocument,
} from './api/notifications.federated';

/** The marketing channels that the player has opted out of; each run asks the server. @public */
export const useUserNotificationSettings = () =>
  useLazyQuery(NotificationsDocument, { fetchPolicy: 'no-cache' });

/** @public */
export const useUpdateUserNotificationSettings = () => useMutation(UpdateUserNotificationSettingsDocument);

/** @public */
export const useSendNotificationToken = () => useMutation(RegisterDeviceWithPushTokenDocument);
