export { AuthorizationScreen } from './login/AuthorizationScreen';
