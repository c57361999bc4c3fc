import { type Ref, useId } from 'react';
import {
  Pressable,
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { ArrowRightIcon } from '../icons';
import { describedInBrowser, FieldFooter } from '../inputs/FieldFooter';
import { fieldStyles, useFieldScale } from '../inputs/fieldStyles';
import { COLORS } from '../theme';

export type SelectBoxProps = {
  placeholder?: string;
  /** Keeps the placeholder before the chosen label. */
  persistPlaceholder?: boolean;
  disabled?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<TextStyle>;
  placeholderTextColor?: string;
  testID?: string;
};

type Props = SelectBoxProps & {
  ref?: Ref<View>;
  /** Undefined while nothing is chosen. */
  label: string | undefined;
  isOpen: boolean;
  onPress: () => void;
  error: boolean;
  errorText?: string;
};

/** The closed box of a choice, with the chosen label and its error. */
export function SelectBox({
  ref,
  label,
  placeholder = '',
  persistPlaceholder = false,
  isOpen,
  onPress,
  error,
  errorText,
  disabled = false,
  containerStyle,
  style,
  placeholderTextColor = COLORS.Text.Info,
  testID,
}: Props) {
  const placeholderStyle = { color: placeholderTextColor };
  const footerId = useId();
  const maxScale = useFieldScale();
  const isChosen = label !== undefined;
  return (
    <View>
      <Pressable
        ref={ref}
        role="combobox"
        accessibilityLabel={isChosen ? `${placeholder}: ${label}` : placeholder}
        accessibilityHint={errorText}
        // While its list is open, the box can't be reached.
        aria-expanded={false}
        aria-disabled={disabled}
        {...describedInBrowser(footerId, error)}
        disabled={disabled}
        onPress={onPress}
        style={[fieldStyles.box, containerStyle, error && fieldStyles.error, disabled && styles.disabled]}
        testID={testID}
      >
        <Text
          maxFontSizeMultiplier={maxScale}
          numberOfLines={1}
          style={[fieldStyles.text, style, !isChosen && placeholderStyle]}
        >
          {isChosen && persistPlaceholder && <Text style={placeholderStyle}>{`${placeholder}: `}</Text>}
          {label ?? placeholder}
        </Text>
        <ArrowRightIcon
          width={10}
          height={10}
          color={disabled ? COLORS.Opacity.White[20] : undefined}
          style={isOpen ? styles.up : styles.down}
        />
      </Pressable>
      <FieldFooter id={footerId} error={errorText || undefined} testID={testID && `${testID}.footer`} />
    </View>
  );
}

const styles = StyleSheet.create({
  disabled: { opacity: 0.7 },
  down: { transform: [{ rotate: '90deg' }] },
  up: { transform: [{ rotate: '270deg' }] },
});
