import {
  cloneElement,
  type ReactElement,
  type ReactNode,
  type Ref,
  useId,
  useImperativeHandle,
  useRef,
  useState,
} from 'react';
import {
  Pressable,
  type StyleProp,
  StyleSheet,
  Text,
  TextInput,
  type TextInputProps,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { toLatinDigits } from '@/shared/lib/typedText';
import { COLORS, Typography } from '../theme';
import { describedInBrowser, FieldFooter } from './FieldFooter';
import { fieldStyles, useFieldScale } from './fieldStyles';
import { keepCaret } from './keepCaret';
import { MaskedTextInput } from './MaskedTextInput';

export type InputProps = Omit<TextInputProps, 'onChangeText'> & {
  /** The inner text input. */
  ref?: Ref<TextInput | null>;
  header?: string;
  headerStyle?: StyleProp<TextStyle>;
  /** Drawn in the field's present colour. */
  leftIconComponent?: ReactElement<{ color?: string; style?: StyleProp<ViewStyle> }>;
  rightIconComponent?: ReactNode;
  error?: boolean;
  errorText?: string;
  footerText?: string;
  footerStyle?: StyleProp<TextStyle>;
  /** Replaces the whole footer, including the error text. */
  FooterTextComponent?: ReactNode;
  disabled?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  disabledContainerStyle?: StyleProp<ViewStyle>;
  /** Formats the text with the phone mask of the market; `onChangeText` then also gets the bare digits. */
  isPhoneInput?: boolean;
  onChangeText?: (text: string, rawText?: string) => void;
};

/**
 * The single-line text field. Text, error and disabled state are controlled by the caller. Digits of other scripts
 * are converted to 0 to 9, except in passwords.
 */
export function Input({
  ref,
  header,
  headerStyle,
  leftIconComponent,
  rightIconComponent,
  error = false,
  errorText,
  footerText,
  footerStyle,
  FooterTextComponent,
  disabled = false,
  containerStyle,
  disabledContainerStyle,
  isPhoneInput = false,
  style,
  onChangeText,
  onFocus,
  onBlur,
  testID,
  ...textInputProps
}: InputProps) {
  const input = useRef<TextInput>(null);
  useImperativeHandle<TextInput | null, TextInput | null>(ref, () => input.current, []);
  const [isFocused, setFocused] = useState(false);
  const maxScale = useFieldScale();

  const part = (name: string) => testID && `${testID}.${name}`;
  const shownError = error && errorText ? errorText : undefined;
  const TextField = isPhoneInput ? MaskedTextInput : TextInput;
  const footerId = useId();
  // Also true while the password is visible.
  const isPassword = textInputProps.secureTextEntry !== undefined;

  return (
    <View>
      {header ? (
        <Text style={[styles.header, headerStyle]} testID={part('label')}>
          {header}
        </Text>
      ) : null}
      <Pressable
        // A larger touch target only: keyboard and screen reader use the text input itself.
        accessible={false}
        tabIndex={-1}
        onPress={() => input.current?.focus()}
        style={[
          fieldStyles.box,
          containerStyle,
          isFocused && styles.focused,
          error && fieldStyles.error,
          disabled && [styles.disabled, disabledContainerStyle],
        ]}
        testID={part('container')}
      >
        {leftIconComponent &&
          cloneElement(leftIconComponent, {
            color: disabled ? COLORS.Text.Disable : COLORS.Icons.Tertiary,
            style: styles.leftIcon,
          })}
        <TextField
          editable={!disabled}
          maxFontSizeMultiplier={maxScale}
          placeholderTextColor={COLORS.Text.Info}
          selectionColor={isPhoneInput ? undefined : COLORS.Text.Disable}
          accessibilityLabel={header?.trim() || textInputProps.placeholder}
          accessibilityHint={shownError ?? footerText?.trim()}
          aria-disabled={disabled}
          {...describedInBrowser(footerId, error)}
          {...textInputProps}
          ref={input}
          style={[fieldStyles.text, styles.text, style]}
          onChangeText={(text, digits) => {
            if (!('selection' in textInputProps)) keepCaret(input.current);
            onChangeText?.(isPassword ? text : toLatinDigits(text), digits);
          }}
          onFocus={(event) => {
            setFocused(true);
            onFocus?.(event);
          }}
          onBlur={(event) => {
            setFocused(false);
            onBlur?.(event);
          }}
          testID={testID}
        />
        {rightIconComponent}
      </Pressable>
      {FooterTextComponent == null ? (
        <FieldFooter
          id={footerId}
          error={shownError}
          hint={footerText}
          style={footerStyle}
          testID={part('footer')}
        />
      ) : (
        <View id={footerId}>{FooterTextComponent}</View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  header: { ...Typography.BodyRegular, color: COLORS.Text.Primary, marginBottom: 8 },
  focused: { borderColor: COLORS.Divider.Light },
  disabled: { borderColor: COLORS.Transparent, backgroundColor: COLORS.Divider.Standard },
  leftIcon: { marginRight: 4 },
  text: {
    height: '100%',
    paddingVertical: 0,
    borderRadius: 16,
    // The box shows the focus instead.
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
});
