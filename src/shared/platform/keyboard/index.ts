import { AndroidSoftInputModes, KeyboardController } from 'react-native-keyboard-controller';

export {
  KeyboardAvoidingView,
  KeyboardAwareScrollView,
  KeyboardProvider,
  KeyboardStickyView,
} from 'react-native-keyboard-controller';

/** Android's keyboard lies over the screen until the answer is called, and the screen keeps its size. */
export function letKeyboardCover(): () => void {
  KeyboardController.setInputMode(AndroidSoftInputModes.SOFT_INPUT_ADJUST_PAN);
  return () => KeyboardController.setDefaultMode();
}
