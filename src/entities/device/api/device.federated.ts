import { graphql } from '@/shared/api/federated';

export const RegisterDeviceDocument = graphql(`
  mutation RegisterDevice($input: RegisterDeviceInput!) @federated {
    registerDevice(input: $input) {
      deviceId
    }
  }
`);

export const LinkDeviceToUserDocument = graphql(`
  mutation LinkDeviceToUser($input: LinkDeviceToUserInput!) @federated {
    linkDeviceToUser(input: $input) {
      success
    }
  }
`);
