import { graphql } from '@/shared/api/federated';

export const NotificationsSettingsFragmentDoc = graphql(`
  fragment NotificationsSettings on UserNotificationSettings {
    allDisabled
    emailDisabled
    smsDisabled
    pushDisabled
    callDisabled
    viberDisabled
  }
`);

export const NotificationsDocument = graphql(`
  query Notifications @federated {
    userNotificationSettings {
      settings {
        ...NotificationsSettings
      }
    }
  }
`);

export const UpdateUserNotificationSettingsDocument = graphql(`
  mutation UpdateUserNotificationSettings($input: UpdateUserNotificationSettingsInput) @federated {
    updateUserNotificationSettings(input: $input) {
      success
    }
  }
`);

export const RegisterDeviceWithPushTokenDocument = graphql(`
  mutation RegisterDeviceWithPushToken($input: RegisterDeviceWithPushTokenInput!) @federated {
    registerDeviceWithPushToken(input: $input) {
      success
    }
  }
`);
