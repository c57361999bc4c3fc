import { randomUUID } from 'node:crypto';
import type { Resolvers } from '../endpoint';
import { failure } from '../errors';
import type {
  Mutation,
  MutationChangeUserPasswordArgs,
  MutationCompleteEmailConfirmationArgs,
  MutationCompleteEmailVerificationArgs,
  MutationCompletePhoneConfirmationArgs,
  MutationRegisterDeviceArgs,
  MutationRequestContactOtpArgs,
  MutationSelfExclusionArgs,
  MutationSetUserPasswordArgs,
  MutationUpdatePersonalInformationArgs,
  MutationUpdateUserNameArgs,
  MutationUpdateUserNotificationSettingsArgs,
  MutationVerifyPasswordArgs,
  Query,
} from '../generated/federated';
import { moneyOf } from '../players/bonuses';
import { checkCode, daysFromNow, findPlayer, sendCode } from '../players/contacts';

const done = { success: true };

/** The token of the link in the e-mail that confirms an address. */
const EMAIL_TOKEN = 'demo';

const EXCLUSION_DAYS: Record<string, number> = {
  hour24: 1,
  days30: 30,
  month3: 90,
  month6: 180,
  month12: 365,
};

export const profileQueries = {
  profile: (_args, context) => {
    const { user, bonuses } = context.player();
    const bonusAmount = bonuses.reduce((sum, held) => sum + moneyOf(held), 0) * context.market.unit;
    const balance = context.holds('rich') ? { amount: 999_999.99, bonusAmount: 0 } : { bonusAmount };
    return { user: { ...user, balance: { ...user.balance, ...balance } } };
  },
  userNotificationSettings: (_args, context) => ({ settings: context.player().notifications }),
} satisfies Partial<Resolvers<Query>>;

export const profileMutations = {
  registerDevice: ({ input }: MutationRegisterDeviceArgs, { world }) => {
    if (world.devices.has(input.deviceId)) throw failure('pam.errors.device_already_exists');
    world.devices.add(input.deviceId);
    return { deviceId: randomUUID() };
  },
  linkDeviceToUser: () => done,
  registerDeviceWithPushToken: () => done,
  connectAppsflyer: () => done,
  connectFirebase: () => done,

  requestContactOtp: ({ contact, recaptchaToken }: MutationRequestContactOtpArgs, context) => {
    const address = { [contact.type]: contact.value };
    const owner = findPlayer(context.world, address);
    if (owner && owner !== context.player()) throw failure('pam.errors.already_used_by_another_user');
    sendCode(context, address, recaptchaToken);
    return done;
  },
  completeEmailConfirmation: ({ email, code }: MutationCompleteEmailConfirmationArgs, context) => {
    checkCode(context, { email }, code, 'incorrect_confirmation_code');
    Object.assign(context.player().user, { email: email.toLowerCase(), emailConfirmed: true });
    return done;
  },
  completePhoneConfirmation: ({ phone, code }: MutationCompletePhoneConfirmationArgs, context) => {
    checkCode(context, { phone }, code, 'incorrect_confirmation_code');
    Object.assign(context.player().user, { phone, phoneConfirmed: true });
    return done;
  },
  completeEmailVerification: ({ token }: MutationCompleteEmailVerificationArgs, context) => {
    const { user } = context.player();
    // A link works once.
    if (token !== EMAIL_TOKEN || user.emailConfirmed) {
      throw failure('pam.errors.email_verification_token_invalid');
    }
    user.emailConfirmed = true;
    return done;
  },
  resendEmailVerification: (_args, context) => {
    if (context.holds('code-limit')) throw failure('pam.errors.email_verification_limit_exceeded');
    context.player();
    return done;
  },

  changeUserPassword: ({ input }: MutationChangeUserPasswordArgs, context) => {
    const player = context.player();
    if (player.password !== input.currentPassword) throw failure('pam.errors.wrong_current_password');
    if (input.newPassword === input.currentPassword) {
      throw failure('pam.errors.new_password_must_be_different');
    }
    player.password = input.newPassword;
    return done;
  },
  setUserPassword: ({ password }: MutationSetUserPasswordArgs, context) => {
    const player = context.player();
    if (player.password) throw failure('pam.errors.password_already_set');
    player.password = password;
    player.user.hasPassword = true;
    return done;
  },
  verifyPassword: ({ password }: MutationVerifyPasswordArgs, context) => ({
    success: context.player().password === password,
  }),

  updateUserName: ({ userName }: MutationUpdateUserNameArgs, context) => {
    const player = context.player();
    if (/casino|support/i.test(userName)) throw failure('pam.errors.nickname_not_allowed');
    const taken = context.world.players.some(
      (other) => other !== player && other.user.userName?.toLowerCase() === userName.toLowerCase(),
    );
    if (taken) throw failure('pam.errors.already_used_by_another_user');
    player.user.userName = userName;
    return done;
  },
  updatePersonalInformation: ({ input }: MutationUpdatePersonalInformationArgs, context) => {
    const { user } = context.player();
    const { country, city, street, postcode, birthdate, ...rest } = input;
    const [day, month, year] = birthdate?.split('.') ?? [];
    Object.assign(user, rest, year && { birthdate: `${year}-${month}-${day}` });
    const address = Object.entries({ country, city, street, postcode }).filter(([, value]) => value);
    user.kycAddress = { ...user.kycAddress, ...Object.fromEntries(address) };
    return done;
  },
  updateUserNotificationSettings: ({ input }: MutationUpdateUserNotificationSettingsArgs, context) => {
    Object.assign(context.player().notifications, input);
    return done;
  },

  selfExclusion: ({ input }: MutationSelfExclusionArgs, context) => {
    const player = context.player();
    if (context.holds('exclusion-ignored')) return { success: true, ignored: true };
    const days = EXCLUSION_DAYS[input.period];
    player.standing = days ? 'excluded' : 'excluded-for-good';
    player.excludedUntil = days ? daysFromNow(days) : undefined;
    return { success: true, ignored: false };
  },
  sendResponsibleGamingRequest: () => done,
} satisfies Partial<Resolvers<Mutation>>;
