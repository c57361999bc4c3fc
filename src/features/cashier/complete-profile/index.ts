export { CompleteProfileForm } from './CompleteProfileForm';
export { isProfileComplete } from './profileFields';
