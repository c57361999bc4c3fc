export { Button } from './Button';
export { ButtonType } from './ButtonType';
export { CloseButton } from './CloseButton';
export { PressableOpacity } from './PressableOpacity';
