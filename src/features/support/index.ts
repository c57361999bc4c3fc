export { SupportChatScreen } from './SupportChatScreen';
