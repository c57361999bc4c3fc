import { getGraphQLErrorKey, PamGraphQLErrorKey } from '@/shared/api';

/** The server has dropped the code, even if the countdown is still running: the player needs a new one. */
export const isExpiredCode = (failure: unknown): boolean =>
  getGraphQLErrorKey(failure) === PamGraphQLErrorKey.CONFIRMATION_CODE_NOT_FOUND;
