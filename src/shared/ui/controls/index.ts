export { Checkbox } from './Checkbox';
export { ProgressBar, StepProgress } from './ProgressBar';
export { SwitchSelector } from './SwitchSelector';
export { Tag, TagType } from './Tag';
export { ToggleSwitch } from './ToggleSwitch';
