import { getGraphQLErrorKey, PamGraphQLErrorKey } from '@/shared/api';

/** The server no longer knows the code, whatever a countdown says: the player needs a new one. */
export const isExpiredCode = (failure: unknown): boolean =>
  getGraphQLErrorKey(failure) === PamGraphQLErrorKey.CONFIRMATION_CODE_NOT_FOUND;
