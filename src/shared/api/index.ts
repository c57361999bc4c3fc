export { apolloClient, renewQueries } from './apolloClient';
export { appErrorToGraphqlError } from './appErrorToGraphqlError';
export {
  isHandledAuthGraphQLError,
  isSessionExpiredError,
  REFRESH_TOKEN_OPERATION,
  refreshableAuthErrorKeys,
  SessionExpiredError,
} from './authErrors';
export { resolveClientOrigin } from './clientOrigin';
export {
  AppsflyerGraphQLErrorKey,
  BigGraphQLErrorKey,
  CasinoAlaroGraphQLErrorKey,
  CasinoZiveGraphQLErrorKey,
  CommonGraphQLErrorKey,
  GameManagementGraphQLErrorKey,
  NotificationGraphQLErrorKey,
  PamGraphQLErrorKey,
  PaymentGatewayGraphQLErrorKey,
  PromoManagementGraphQLErrorKey,
  ResponsibleGamingGatewayGraphQLErrorKey,
  WalletGraphQLErrorKey,
} from './errorKeys';
export {
  getErrorExtension,
  getGraphQLErrorKey,
  getGraphQLErrors,
  hasAnyErrorKey,
  isMissing,
  isOffline,
  isRetryableApolloError,
  isServerFault,
  parseSelfExclusionDetailsFromError,
  wasAwaitedInVain,
} from './failures';
export { endFirstAnswers } from './firstAnswers';
export { holdQueriesUntil } from './links/firstScreenLink';
export { useGap } from './links/noteGaps';
export {
  hydrateQuery,
  isStoredQueryValid,
  persistQuery,
  preloadQuery,
  purgeKeysByPrefix,
  refreshQuery,
  type StoredQuery,
} from './queryPersistence';
export { watchRecovery } from './recovery';
export { beforeSend } from './reportFilter';
export { createKeyedServerStore } from './serverData/createKeyedServerStore';
export { createServerStore } from './serverData/createServerStore';
export { type Fetch, fetchFresh } from './serverData/fetchFresh';
export { createStoredCopy } from './serverData/storedCopy';
export { useServerData } from './serverData/useServerData';
export { useLaterQuery } from './useLaterQuery';
export { usePagedQuery } from './usePagedQuery';
export { useSuspendingQuery } from './useSuspendingQuery';
