export {
  ErrorBlock,
  type SelfExclusionDetails,
  SelfExclusionErrorBlock,
} from './ErrorBlock';
export { openSupportChat } from './openSupportChat';
