import { randomUUID } from 'node:crypto';
import type { Resolvers } from '../endpoint';
import { failure } from '../errors';
import type {
  Mutation,
  MutationAuthArgs,
  MutationAuthWithOtpArgs,
  MutationCompleteResetPasswordArgs,
  MutationRefreshTokenArgs,
  MutationRequestLoginOtpArgs,
  MutationResetPasswordCodeArgs,
} from '../generated/federated';
import { admit, checkCode, findPlayer, sendCode } from '../players/contacts';
import { refreshPair, revokeSession, signIn } from '../players/world';

const done = { success: true };

export const signInMutations = {
  auth: ({ password, ...contact }: MutationAuthArgs, { world, holds }) => {
    const player = admit(findPlayer(world, contact));
    if (player.password !== password) throw failure('pam.errors.wrong_current_password');
    if (player.awaitsMigration) return { success: true, migratedUserFlow: true };
    return { success: true, migratedUserFlow: false, ...signIn(world, player, holds) };
  },

  requestLoginOtp: ({ contact, recaptchaToken }: MutationRequestLoginOtpArgs, context) => {
    const address = { [contact.type]: contact.value };
    admit(findPlayer(context.world, address));
    sendCode(context, address, recaptchaToken);
    return done;
  },

  authWithOtp: ({ code, ...contact }: MutationAuthWithOtpArgs, context) => {
    const player = admit(findPlayer(context.world, contact));
    checkCode(context, contact, code);
    player.awaitsMigration = false;
    return { success: true, ...signIn(context.world, player, context.holds) };
  },

  refreshToken: ({ deviceId, refreshToken }: MutationRefreshTokenArgs, { world, accessToken, holds }) => {
    if (!deviceId) throw failure('pam.errors.device_not_found');
    return refreshPair(world, accessToken, refreshToken, holds);
  },

  resetPasswordCode: ({ recaptchaToken, ...contact }: MutationResetPasswordCodeArgs, context) => {
    admit(findPlayer(context.world, contact));
    sendCode(context, contact, recaptchaToken);
    return done;
  },

  completeResetPassword: ({ code, password, ...contact }: MutationCompleteResetPasswordArgs, context) => {
    const player = admit(findPlayer(context.world, contact));
    checkCode(context, contact, code, 'incorrect_confirmation_code');
    player.password = password;
    return done;
  },

  startSession: (_args, context) => {
    context.player();
    return { sessionId: randomUUID() };
  },
  endSession: (_args, context) => {
    context.player();
    return done;
  },
  logout: (_args, { world, accessToken }) => {
    if (accessToken) revokeSession(world, accessToken);
    return done;
  },
} satisfies Partial<Resolvers<Mutation>>;
