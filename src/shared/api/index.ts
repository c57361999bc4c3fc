export {
  isHandledAuthGraphQLError,
  isSessionExpiredError,
  REFRESH_TOKEN_OPERATION,
  refreshableAuthErrorKeys,
  SessionExpiredError,
} from './authErrors';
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
export { registerSession, type SessionPort } from './sessionPort';
