export { apolloClient, clearClientCache } from './apolloClient';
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
  isOffline,
  isRetryableApolloError,
  parseSelfExclusionDetailsFromError,
} from './failures';
export {
  hydrateQuery,
  isStoredQueryValid,
  persistQuery,
  purgeKeysByPrefix,
  refreshQuery,
  type StoredQuery,
} from './queryPersistence';
export { beforeSend } from './reportFilter';
export { registerSession } from './sessionPort';
export { useSuspendingQuery } from './useSuspendingQuery';
