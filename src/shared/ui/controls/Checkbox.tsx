import { Pressable } from 'react-native';
import { CheckboxIcon, CheckboxSelectedIcon } from '../icons';

type Props = {
  checked?: boolean;
  /** Called without a value: the owner flips `checked` itself. */
  onChange?: () => void;
  /** What the box is for: the text beside it takes no presses. */
  accessibilityLabel?: string;
  testID?: string;
};

export const Checkbox = ({ checked = false, onChange, accessibilityLabel, testID }: Props) => (
  <Pressable
    role="checkbox"
    aria-checked={checked}
    accessibilityLabel={accessibilityLabel}
    hitSlop={5}
    onPress={() => onChange?.()}
    testID={testID}
  >
    {({ pressed }) => (checked ? <CheckboxSelectedIcon hover={pressed} /> : <CheckboxIcon hover={pressed} />)}
  </Pressable>
);
