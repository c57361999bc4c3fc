export { LoginDocument, LoginWithOtpDocument, RequestLoginOtpDocument } from './api/signIn.federated';
