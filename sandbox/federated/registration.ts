import type { Context } from '../context';
import type { Resolvers } from '../endpoint';
import { failure } from '../errors';
import type {
  Mutation,
  MutationRegisterUnconfirmedByEmailArgs,
  MutationRegisterUnconfirmedByPhoneArgs,
  MutationRegisterUnconfirmedWithBothContactsArgs,
  MutationRegisterUserByEmailArgs,
  MutationRegisterUserByOtpWithEmailArgs,
  MutationRegisterUserByOtpWithPhoneArgs,
  MutationRegisterUserByPhoneArgs,
  MutationRequestRegistrationOtpArgs,
} from '../generated/federated';
import { joiningBonuses } from '../players/bonuses';
import { admit, type Contact, checkCode, findPlayer, sendCode } from '../players/contacts';
import { createPlayer } from '../players/player';
import { signIn } from '../players/world';

/** A contact that another player gave up: it can neither sign in nor register. */
const CONTACT_IN_HISTORY = 'old@demo.test';

type Form = Contact & { password?: string; politicallyExposed?: boolean | null; code?: string };

function refuseOldContact({ email }: Contact) {
  if (email === CONTACT_IN_HISTORY) throw failure('pam.errors.contact_in_history');
}

function createAccount({ world, market, holds }: Context, form: Form) {
  const player = createPlayer(
    market,
    {
      id: Math.max(...world.players.map(({ user }) => user.id)) + 1,
      email: form.email?.toLowerCase() ?? null,
      phone: form.phone ?? null,
      emailConfirmed: !!form.code && !!form.email,
      phoneConfirmed: !!form.code && !!form.phone,
      politicallyExposed: form.politicallyExposed ?? false,
    },
    form.password,
  );
  player.bonuses = joiningBonuses();
  world.players.push(player);
  return { success: true, isNewUser: true, migratedUserFlow: false, ...signIn(world, player, holds) };
}

/** Without a code, the password of an existing account signs its player in. */
function registerUnconfirmed(form: Form, context: Context) {
  refuseOldContact(form);
  const { world, holds } = context;
  const known = findPlayer(world, { email: form.email }) ?? findPlayer(world, { phone: form.phone });
  if (!known) return createAccount(context, form);
  const player = admit(known);
  if (player.password !== form.password) throw failure('pam.errors.wrong_current_password');
  if (player.awaitsMigration) return { success: true, isNewUser: false, migratedUserFlow: true };
  return { success: true, isNewUser: false, migratedUserFlow: false, ...signIn(world, player, holds) };
}

function registerWithCode(form: Form & { code: string }, context: Context) {
  if (findPlayer(context.world, form)) throw failure('pam.errors.already_used_by_another_user');
  checkCode(context, form, form.code);
  return createAccount(context, form);
}

export const registrationMutations = {
  requestRegistrationOtp: ({ contact, recaptchaToken }: MutationRequestRegistrationOtpArgs, context) => {
    const address = { [contact.type]: contact.value };
    refuseOldContact(address);
    if (findPlayer(context.world, address)) throw failure('pam.errors.already_used_by_another_user');
    sendCode(context, address, recaptchaToken);
    return { success: true };
  },
  registerUnconfirmedByEmail: (form: MutationRegisterUnconfirmedByEmailArgs, context) =>
    registerUnconfirmed(form, context),
  registerUnconfirmedByPhone: (form: MutationRegisterUnconfirmedByPhoneArgs, context) =>
    registerUnconfirmed(form, context),
  registerUnconfirmedWithBothContacts: (form: MutationRegisterUnconfirmedWithBothContactsArgs, context) =>
    registerUnconfirmed(form, context),
  registerUserByEmail: (form: MutationRegisterUserByEmailArgs, context) => registerWithCode(form, context),
  registerUserByPhone: (form: MutationRegisterUserByPhoneArgs, context) => registerWithCode(form, context),
  registerUserByOtpWithEmail: (form: MutationRegisterUserByOtpWithEmailArgs, context) =>
    registerWithCode(form, context),
  registerUserByOtpWithPhone: (form: MutationRegisterUserByOtpWithPhoneArgs, context) =>
    registerWithCode(form, context),
} satisfies Partial<Resolvers<Mutation>>;
