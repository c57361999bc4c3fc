export { Button, type ButtonProps } from './Button';
export { ButtonType } from './ButtonType';
export { CloseButton } from './CloseButton';
