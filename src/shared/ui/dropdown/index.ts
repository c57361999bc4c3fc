export { Dropdown } from './Dropdown';
export { DropdownField } from './DropdownField';
