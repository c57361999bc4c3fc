import { ApolloLink } from '@apollo/client';
import { throwError, timeout } from 'rxjs';
import { noAnswer } from '../failures';

/**
 * For all attempts together, including a token refresh before them. A phone's network stack never times out: a
 * connection that died silently would keep its screen loading.
 */
const ANSWER_LIMIT_MS = 30_000;

/**
 * For what must neither be lost nor done twice: the server carries it out, however long that takes, and only its
 * answer says so. Screens keep their buttons locked meanwhile.
 */
const IMPORTANT_LIMIT_MS = 120_000;

export const IMPORTANT_OPERATIONS: readonly string[] = [
  // Money
  'CreateDeposit',
  'CreateDepositAsync',
  'createWithdrawal',
  'cancelWithdrawal',
  // Registration
  'RegisterUnconfirmedByEmail',
  'RegisterUnconfirmedByPhone',
  'RegisterUnconfirmedWithBothContacts',
  'RegisterUserByEmail',
  'RegisterUserByOtpWithEmail',
  'RegisterUserByOtpWithPhone',
  'RegisterUserByPhone',
  // One-time codes, sent and used up
  'AuthWithOtp',
  'CompleteEmailConfirmation',
  'CompleteEmailVerification',
  'CompletePhoneConfirmation',
  'LoginWithOtp',
  'RequestContactOtp',
  'RequestLoginOtp',
  'RequestRegistrationOtp',
  'ResendEmailVerification',
  'ResetPasswordCode',
  // Passwords
  'ChangePassword',
  'CompleteResetPasswordCode',
  'SetUserPassword',
  // The player's access
  'RefreshToken',
  'SelfExclusion',
];

export const limitLink = new ApolloLink((operation, forward) =>
  forward(operation).pipe(
    timeout({
      first: IMPORTANT_OPERATIONS.includes(operation.operationName ?? '')
        ? IMPORTANT_LIMIT_MS
        : ANSWER_LIMIT_MS,
      with: () => throwError(noAnswer),
    }),
  ),
);
