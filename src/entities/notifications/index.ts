export {
  NotificationsDocument as GetNotificationsSettingsDocument,
  NotificationsSettingsFragmentDoc,
  RegisterDeviceWithPushTokenDocument as SendNotificationTokenDocument,
  UpdateUserNotificationSettingsDocument,
} from './api/notifications.federated';
export {
  useSendNotificationToken,
  useUpdateUserNotificationSettings,
  useUserNotificationSettings,
} from './settings';
export { useNotificationTokenStore } from './useNotificationTokenStore';
