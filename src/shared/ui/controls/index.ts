export { Checkbox, type CheckboxProps } from './Checkbox';
export { ProgressBar, StepProgress } from './ProgressBar';
export { type SwitchOption, SwitchSelector, type SwitchSelectorProps } from './SwitchSelector';
export { Tag, type TagProps, TagType } from './Tag';
export { ToggleSwitch, type ToggleSwitchProps } from './ToggleSwitch';
