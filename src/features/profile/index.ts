export { VerifyScreen } from './contact-confirmation/VerifyScreen';
export { VerifyEmailLinkScreen } from './email-link/VerifyEmailLinkScreen';
export { ProfileScreen } from './home/ProfileScreen';
export { LogoutScreen } from './logout/LogoutScreen';
export { PersonalAreaScreen } from './personal-area/PersonalAreaScreen';
