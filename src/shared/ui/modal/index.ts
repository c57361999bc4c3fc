export { CustomModal } from './CustomModal';
export { NoticeModal } from './NoticeModal';
