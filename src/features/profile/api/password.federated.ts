import { graphql } from '@/shared/api/federated';

export const ChangePasswordDocument = graphql(`
  mutation ChangePassword($currentPassword: String!, $newPassword: String!) @federated {
    changeUserPassword(input: { currentPassword: $currentPassword, newPassword: $newPassword }) {
      success
    }
  }
`);

export const SetUserPasswordDocument = graphql(`
  mutation SetUserPassword($password: String!) @federated {
    setUserPassword(password: $password) {
      success
    }
  }
`);
