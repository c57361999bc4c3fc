import { Pressable } from 'react-native';
import { CheckboxIcon, CheckboxSelectedIcon } from '../icons';

type Props = {
  checked?: boolean;
  /** Called without a value: the parent toggles `checked`. */
  onChange?: () => void;
  /** What the box is for: the text beside it is not pressable. */
  accessibilityLabel?: string;
  /** Of the box and its tick, on a background of another colour than the screen's. */
  color?: string;
  testID?: string;
};

export const Checkbox = ({ checked = false, onChange, accessibilityLabel, color, testID }: Props) => (
  <Pressable
    role="checkbox"
    aria-checked={checked}
    accessibilityLabel={accessibilityLabel}
    hitSlop={5}
    onPress={() => onChange?.()}
    testID={testID}
  >
    {({ pressed }) =>
      checked ? (
        <CheckboxSelectedIcon hover={pressed} color={color} />
      ) : (
        <CheckboxIcon hover={pressed} color={color} />
      )
    }
  </Pressable>
);
