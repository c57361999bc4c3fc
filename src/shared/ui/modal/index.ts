export { CustomModal } from './CustomModal';
export { NoticeModal } from './NoticeModal';
export { Overlay } from './Overlay';
export { Sheet } from './Sheet';
