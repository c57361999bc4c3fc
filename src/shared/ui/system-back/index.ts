export { useSystemBack } from './useSystemBack';
