import { hasLetter, hasNumber } from '@/shared/lib/letters';
import { straightenApostrophes, trimBlanks } from '@/shared/lib/typedText';

/** In UTF-16 units, as the server counts them. */
export const MIN_NICKNAME_LENGTH = 6;
export const MAX_NICKNAME_LENGTH = 20;

export type NicknameValidationCode =
  | 'REQUIRED'
  | 'TOO_SHORT'
  | 'TOO_LONG'
  | 'NO_LETTER_OR_DIGIT'
  | 'EDGE_CHARACTERS'
  | 'ADJACENT_SEPARATORS'
  | 'FORBIDDEN_CHARACTERS';

const isLetterOrNumber = (text: string): boolean => hasLetter(text) || hasNumber(text);
const isSeparator = (character: string): boolean => /[ '_-]/.test(character);

/** In the order in which they are checked. Characters count once, also outside the basic plane. */
const RULES: readonly [
  NicknameValidationCode,
  isBroken: (nickname: string, characters: string[]) => boolean,
][] = [
  ['REQUIRED', (nickname) => !nickname],
  ['TOO_SHORT', (nickname) => nickname.length < MIN_NICKNAME_LENGTH],
  ['TOO_LONG', (nickname) => nickname.length > MAX_NICKNAME_LENGTH],
  ['NO_LETTER_OR_DIGIT', (nickname) => !isLetterOrNumber(nickname)],
  [
    'EDGE_CHARACTERS',
    (_, characters) => ![characters[0], characters.at(-1)].every((edge) => isLetterOrNumber(edge ?? '')),
  ],
  ['ADJACENT_SEPARATORS', (nickname) => /[ '_-]{2}/.test(nickname)],
  [
    'FORBIDDEN_CHARACTERS',
    (_, characters) =>
      !characters.every((character) => isLetterOrNumber(character) || isSeparator(character)),
  ],
];

/** Normalises composed letters and apostrophes, and trims. */
export const normalizeNickname = (text: string): string =>
  straightenApostrophes(trimBlanks(text)).normalize('NFC');

/** Two nicknames are the same when their keys are equal. @public */
export const compareNickname = (text: string): string => normalizeNickname(text).toLowerCase();

/** The nickname as it is sent. Throws `toError` of the first broken rule. */
export function validateAndNormalizeNickname(
  value: unknown,
  toError: (code: NicknameValidationCode) => Error,
): string {
  const nickname = typeof value === 'string' ? normalizeNickname(value) : '';
  const characters = [...nickname];
  const broken = RULES.find(([, isBroken]) => isBroken(nickname, characters));
  if (broken) throw toError(broken[0]);
  return nickname;
}
