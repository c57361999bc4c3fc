export { AuthorizationScreen } from './login/AuthorizationScreen';
export { PasswordRecoveryScreen } from './recovery/PasswordRecoveryScreen';
