export { VerifyScreen } from './contact-confirmation/VerifyScreen';
