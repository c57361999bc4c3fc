export { ToastHost } from './ToastHost';
export { showToastError, showToastSuccess, showToastWarning } from './toasts';
