import {
  cloneElement,
  type ReactElement,
  type ReactNode,
  type Ref,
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
import { COLORS, Typography } from '../theme';
import { ErrorRegion } from './ErrorRegion';
import { MaskedTextInput } from './MaskedTextInput';

export type InputProps = Omit<TextInputProps, 'onChangeText'> & {
  /** The inner text input. */
  ref?: Ref<TextInput | null>;
  header?: string;
  headerStyle?: StyleProp<TextStyle>;
  /** Drawn in the field's own colour, whatever colour it has. */
  leftIconComponent?: ReactElement<{ color?: string; style?: StyleProp<ViewStyle> }>;
  rightIconComponent?: ReactNode;
  error?: boolean;
  errorText?: string;
  footerText?: string;
  footerStyle?: StyleProp<TextStyle>;
  /** Takes the place of the whole footer, the error text included. */
  FooterTextComponent?: ReactNode;
  disabled?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  disabledContainerStyle?: StyleProp<ViewStyle>;
  /** Lays the text into the phone mask of the market; `onChangeText` then also gets the bare digits. */
  isPhoneInput?: boolean;
  onChangeText?: (text: string, rawText?: string) => void;
};

/** The one single-line text field. It holds no value: text, error and disabled state are the caller's. */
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
  onFocus,
  onBlur,
  testID,
  ...textInputProps
}: InputProps) {
  const input = useRef<TextInput>(null);
  useImperativeHandle<TextInput | null, TextInput | null>(ref, () => input.current, []);
  const [isFocused, setFocused] = useState(false);

  const part = (name: string) => testID && `${testID}.${name}`;
  const shownError = error && errorText ? errorText : undefined;
  const TextField = isPhoneInput ? MaskedTextInput : TextInput;

  return (
    <View>
      {header ? (
        <Text style={[styles.header, headerStyle]} testID={part('label')}>
          {header}
        </Text>
      ) : null}
      <Pressable
        // A larger target for the finger only: keyboard and screen reader meet the text input itself.
        accessible={false}
        tabIndex={-1}
        onPress={() => input.current?.focus()}
        style={[
          styles.box,
          containerStyle,
          isFocused && styles.focused,
          error && styles.error,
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
          placeholderTextColor={COLORS.Text.Info}
          selectionColor={isPhoneInput ? undefined : COLORS.Text.Disable}
          accessibilityLabel={header?.trim() || textInputProps.placeholder}
          accessibilityHint={shownError ?? footerText?.trim()}
          aria-disabled={disabled}
          {...textInputProps}
          ref={input}
          style={[styles.text, style]}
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
      {FooterTextComponent ?? (
        <ErrorRegion error={shownError}>
          <Text
            style={[styles.footer, footerStyle, shownError !== undefined && styles.footerError]}
            testID={part('footer')}
          >
            {shownError ?? footerText}
          </Text>
        </ErrorRegion>
      )}
    </View>
  );
}

const { lineHeight: _, ...infoWithoutLineHeight } = Typography.Info;

const styles = StyleSheet.create({
  header: { ...Typography.BodyRegular, color: COLORS.Text.Primary, marginBottom: 8 },
  box: {
    height: 40,
    width: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 15,
    borderRadius: 16,
    borderWidth: 1,
    borderColor: COLORS.Divider.Standard,
    backgroundColor: COLORS.Opacity.White[20],
  },
  focused: { borderColor: COLORS.Divider.Light },
  error: { borderColor: COLORS.Divider.Error },
  disabled: { borderColor: COLORS.Transparent, backgroundColor: COLORS.Divider.Standard },
  leftIcon: { marginRight: 4 },
  text: {
    ...infoWithoutLineHeight,
    flex: 1,
    height: '100%',
    paddingVertical: 0,
    borderRadius: 16,
    color: COLORS.Text.Primary,
    // The box shows the focus.
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  footer: { ...Typography.Info, color: COLORS.Text.Info, marginTop: 4 },
  footerError: { color: COLORS.Text.Error },
});
