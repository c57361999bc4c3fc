export { VerifyScreen } from './contact-confirmation/VerifyScreen';
export { VerifyEmailLinkScreen } from './email-link/VerifyEmailLinkScreen';
export { ProfileScreen } from './home/ProfileScreen';
export { LogoutScreen } from './logout/LogoutScreen';
export { PersonalAreaScreen } from './personal-area/PersonalAreaScreen';
export { IdentLevelItem } from './personal-area/rows/IdentLevelItem';
export { PersonalDataTagWithConfirmation } from './personal-area/rows/PersonalDataTagWithConfirmation';
