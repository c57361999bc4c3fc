import type { Context } from '../context';
import { failure } from '../errors';
import type { Player } from './player';
import type { World } from './world';

/** The application always fills one of the two; recovery sends the other as an empty text. */
export type Contact = { email?: string | null; phone?: string | null };

export const DEMO_CODE = '1234';
const EXPIRED_CODE = '0000';
const CODES_A_MINUTE = 5;

const normalised = ({ email, phone }: Contact) =>
  email ? email.trim().toLowerCase() : (phone ?? '').replace(/\D/g, '');

export function findPlayer(world: World, contact: Contact): Player | undefined {
  const wanted = normalised(contact);
  return world.players.find(({ user }) => wanted !== '' && (user.email === wanted || user.phone === wanted));
}

export const daysFromNow = (days: number) => new Date(Date.now() + days * 24 * 3600 * 1000).toISOString();

/** Throws the server's error for a player who may not play. */
export function admit(player: Player | undefined): Player {
  if (!player) throw failure('pam.errors.user_not_found', { message: 'User not found' });
  switch (player.standing) {
    case 'blocked':
      throw failure('pam.errors.user_blocked');
    case 'restricted':
      throw failure('pam.errors.user_restricted_due_to_rgp');
    case 'excluded': {
      const excludedUntil = player.excludedUntil ?? daysFromNow(30);
      throw failure('pam.errors.user_self_excluded', { details: { permanent: false, excludedUntil } });
    }
    case 'excluded-for-good':
      throw failure('pam.errors.user_self_excluded', { details: { permanent: true } });
    case 'active':
      return player;
  }
}

/** Sends a one-time code, that is, prints it. Wants the bot check's token when the situation says so. */
export function sendCode(context: Context, contact: Contact, recaptchaToken?: string | null) {
  if (context.holds('bot-check-refused')) throw failure('pam.errors.recaptcha_failed');
  if (context.holds('bot-check') && !recaptchaToken && !context.attested) {
    throw failure('pam.errors.recaptcha_required');
  }
  const address = normalised(contact);
  const { codeRequests } = context.world;
  const recent = (codeRequests.get(address) ?? []).filter((time) => time > Date.now() - 60_000);
  if (context.holds('code-limit') || recent.length >= CODES_A_MINUTE) {
    throw failure('pam.errors.exceeded_code_limit', { message: 'Too many attempts' });
  }
  codeRequests.set(address, [...recent, Date.now()]);
  console.log(`One-time code for ${address}: ${DEMO_CODE}`);
}

export function checkCode(
  { world }: Context,
  contact: Contact,
  code: string,
  wrong: 'incorrect_otp_code' | 'incorrect_confirmation_code' = 'incorrect_otp_code',
) {
  const address = normalised(contact);
  if (!world.codeRequests.has(address) || code === EXPIRED_CODE) {
    throw failure('pam.errors.confirmation_code_not_found', { message: 'The code has expired' });
  }
  if (code !== DEMO_CODE) throw failure(`pam.errors.${wrong}`);
  world.codeRequests.delete(address);
}
