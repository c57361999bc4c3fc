import { graphql } from '@/shared/api/federated';

export const RefreshTokenDocument = graphql(`
  mutation RefreshToken($deviceId: String!, $refreshToken: String!) @federated {
    refreshToken(deviceId: $deviceId, refreshToken: $refreshToken) {
      accessToken
      refreshToken
    }
  }
`);

export const StartSessionDocument = graphql(`
  mutation StartSession @federated {
    startSession {
      sessionId
    }
  }
`);

export const EndSessionDocument = graphql(`
  mutation EndSession($input: EndSessionRequest!) @federated {
    endSession(input: $input) {
      success
    }
  }
`);

export const LogoutDocument = graphql(`
  mutation Logout($deviceId: String!) @federated {
    logout(deviceId: $deviceId) {
      success
    }
  }
`);
