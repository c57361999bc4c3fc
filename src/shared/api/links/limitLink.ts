import { ApolloLink } from '@apollo/client';
import { mergeMap, type Observable, race, tap, throwError, timer } from 'rxjs';
import { noAnswer } from '../failures';

/**
 * For all attempts together, including a token refresh before them. A phone's network stack never times out: a
 * connection that died silently would keep its screen loading.
 */
const ANSWER_LIMIT_MS = 30_000;

/** For what was not answered in time: a server that needs a little longer would never serve it otherwise. */
const NEXT_LIMIT_MS = 60_000;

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

/** Operations that had no answer in time when they were last sent. */
const unanswered = new Set<string>();

function limitOf(operationName: string): number {
  if (IMPORTANT_OPERATIONS.includes(operationName)) return IMPORTANT_LIMIT_MS;
  return unanswered.has(operationName) ? NEXT_LIMIT_MS : ANSWER_LIMIT_MS;
}

export const limitLink = new ApolloLink((operation, forward) => {
  const { operationName = '' } = operation;
  const limitMs = limitOf(operationName);
  const fail = () => {
    unanswered.add(operationName);
    return throwError(noAnswer);
  };

  const send = (): Observable<ApolloLink.Result> => {
    const end = Date.now() + limitMs;
    const giveUp = () => {
      if (Date.now() - end < SLEPT_MS) return fail();
      // The connection may be gone. A query is sent once more, and the first answer counts.
      return operation.operationType === 'query' ? send() : timer(WAKING_MS).pipe(mergeMap(fail));
    };
    return race(forward(operation), timer(limitMs).pipe(mergeMap(giveUp)));
  };
  return send().pipe(tap(() => unanswered.delete(operationName)));
});
