export { useScreenInsets } from './coveredEdges';
export { DismissKeyboardScrollContent, DismissKeyboardView } from './DismissKeyboard';
export { type Load, Loaded } from './Loaded';
export { READABLE_WIDTH, Screen } from './Screen';
export { ScreenLayout } from './ScreenLayout';
export { StatusBarBackground } from './StatusBarBackground';
export { TwoFingerSwipeHandler } from './TwoFingerSwipeHandler';
export { useRefresh } from './useRefresh';
export { Waiting } from './Waiting';
