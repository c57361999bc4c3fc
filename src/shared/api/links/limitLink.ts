import { ApolloLink } from '@apollo/client';
import { mergeMap, type Observable, race, throwError, timer } from 'rxjs';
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

/** A timer that is later than this has not run: the phone lets an application in the background sleep. */
const SLEPT_MS = 2_000;
/** An answer that came meanwhile is read within this time. */
const WAKING_MS = 5_000;

export const limitLink = new ApolloLink((operation, forward) => {
  const limitMs = IMPORTANT_OPERATIONS.includes(operation.operationName ?? '')
    ? IMPORTANT_LIMIT_MS
    : ANSWER_LIMIT_MS;
  const fail = () => throwError(noAnswer);

  const send = (): Observable<ApolloLink.Result> => {
    const end = Date.now() + limitMs;
    const giveUp = () => {
      if (Date.now() - end < SLEPT_MS) return fail();
      // The connection may be gone. A query is sent once more, and the first answer counts.
      return operation.operationType === 'query' ? send() : timer(WAKING_MS).pipe(mergeMap(fail));
    };
    return race(forward(operation), timer(limitMs).pipe(mergeMap(giveUp)));
  };
  return send();
});
