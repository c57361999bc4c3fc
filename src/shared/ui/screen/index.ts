export { DismissKeyboardScrollContent, DismissKeyboardView } from './DismissKeyboard';
export { StatusBarBackground } from './StatusBarBackground';
export { TwoFingerSwipeHandler } from './TwoFingerSwipeHandler';
