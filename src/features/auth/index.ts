export { AuthorizationScreen } from './login/AuthorizationScreen';
export { PasswordRecoveryScreen } from './recovery/PasswordRecoveryScreen';
export { RegistrationScreen } from './registration/RegistrationScreen';
