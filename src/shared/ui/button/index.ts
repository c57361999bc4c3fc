export { Button, type ButtonProps } from './Button';
export { ButtonType } from './ButtonType';
export { LabeledInput, type LabeledInputProps } from './LabeledInput';
