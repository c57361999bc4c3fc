import { useEffect, useRef, useState } from 'react';
import { useProfile } from '@/entities/profile';
import { PamGraphQLErrorKey } from '@/shared/api';
import { type ParseKeys, useTranslation } from '@/shared/i18n';
import { lookUp } from '@/shared/lib/lookUp';
import { usePressLock } from '@/shared/submission';
import { showToastSuccess } from '@/shared/ui';
import { type NicknameValidationCode, validateAndNormalizeNickname } from './nicknameRules';

/** How long the button says that the nickname is saved. */
const SAVED_MS = 2_000;

type ErrorText = ParseKeys<'profileNickname'>;

const RULE_TEXTS: Record<NicknameValidationCode, ErrorText> = {
  REQUIRED: 'errors.required',
  TOO_SHORT: 'errors.tooShort',
  TOO_LONG: 'errors.tooLong',
  NO_LETTER_OR_DIGIT: 'errors.noLetterOrDigit',
  EDGE_CHARACTERS: 'errors.edgeCharacters',
  ADJACENT_SEPARATORS: 'errors.adjacentSeparators',
  FORBIDDEN_CHARACTERS: 'errors.forbiddenCharacters',
};

const SERVER_TEXTS: Readonly<Record<string, ErrorText>> = {
  [PamGraphQLErrorKey.NICKNAME_REQUIRED]: 'errors.required',
  [PamGraphQLErrorKey.NICKNAME_FORBIDDEN_CHARACTERS]: 'errors.forbiddenCharacters',
  [PamGraphQLErrorKey.NICKNAME_NO_LETTER_OR_DIGIT]: 'errors.noLetterOrDigit',
  [PamGraphQLErrorKey.NICKNAME_EDGE_CHARACTERS]: 'errors.edgeCharacters',
  [PamGraphQLErrorKey.NICKNAME_ADJACENT_SEPARATORS]: 'errors.adjacentSeparators',
  [PamGraphQLErrorKey.NICKNAME_TOO_SHORT]: 'errors.tooShort',
  [PamGraphQLErrorKey.NICKNAME_TOO_LONG]: 'errors.tooLong',
  [PamGraphQLErrorKey.NICKNAME_NOT_ALLOWED]: 'errors.notAllowed',
  [PamGraphQLErrorKey.ALREADY_USED_BY_ANOTHER_USER]: 'errors.taken',
};

/** Edits the nickname in place. What the player has typed stays, even if the profile changes meanwhile. */
export function useNicknameEditor(userName: string, onErrorChange?: (hasError: boolean) => void) {
  const { t } = useTranslation('profileNickname');
  const { isRunning: pending, run } = usePressLock('nickname');
  /** Undefined while the nickname is not being edited. */
  const [typed, setTyped] = useState<string>();
  const [saved, setSaved] = useState(false);
  const [error, setError] = useState<string>();

  const tellError = (text?: string) => {
    setError(text);
    onErrorChange?.(text !== undefined);
  };
  /** The last letter and "done" may come before it is rendered. */
  const newest = useRef(typed);
  const change = (next: string | undefined) => {
    newest.current = next;
    setTyped(next);
    setSaved(false);
    tellError();
  };

  useEffect(() => {
    if (!saved) return undefined;
    const timer = setTimeout(() => {
      setSaved(false);
      setTyped(undefined);
    }, SAVED_MS);
    return () => clearTimeout(timer);
  }, [saved]);

  const draft = typed ?? userName;

  /** Resolves with true once it is saved. */
  async function save() {
    const text = newest.current ?? userName;
    if (text === userName) return change(undefined);
    let nickname: string;
    try {
      nickname = validateAndNormalizeNickname(text, (code) => new Error(t(RULE_TEXTS[code])));
    } catch (broken) {
      return tellError((broken as Error).message);
    }
    if (nickname === userName) return change(undefined);

    const { success, errorKey } = await useProfile.getState().updateUserName(nickname);
    if (!success) return tellError(t(lookUp(SERVER_TEXTS, errorKey) ?? 'errors.generic'));
    tellError();
    setSaved(true);
    return true;
  }

  return {
    draft,
    editing: typed !== undefined,
    pending,
    saved,
    error,
    editLabel: t('edit'),
    saveLabel: t('save'),
    cancelLabel: t('cancel'),
    editNickname: () => change(userName),
    cancelEditing: () => change(undefined),
    changeDraft: change,
    /** Resolves when the attempt has ended, successfully or not. */
    async saveNickname(): Promise<void> {
      if (await run(save)) showToastSuccess(t('success'));
    },
  };
}
