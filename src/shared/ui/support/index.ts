export {
  ErrorBlock,
  type ErrorBlockProps,
  type SelfExclusionDetails,
  SelfExclusionErrorBlock,
} from './ErrorBlock';
export { openSupportChat } from './openSupportChat';
