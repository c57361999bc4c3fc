import { showToast } from './toastStore';

/** Short outcome messages at the bottom of the screen, in the player's language. Callable from anywhere. */
export const showToastError = (text: string): void => showToast('error', text);
export const showToastSuccess = (text: string): void => showToast('success', text);
export const showToastWarning = (text: string): void => showToast('warn', text);
