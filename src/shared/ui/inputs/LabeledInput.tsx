import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, Text, type TextProps, View, type ViewStyle } from 'react-native';
import { Button, ButtonType } from '../button';
import { COLORS, Typography, useRowWrap } from '../theme';

type Props = Pick<TextProps, 'numberOfLines' | 'ellipsizeMode'> & {
  label?: string;
  value?: string;
  isFocused?: boolean;
  disabled?: boolean;
  rightComponent?: ReactNode;
  containerStyle?: StyleProp<ViewStyle>;
  /** A main button under the row. */
  isBtnVisible?: boolean;
  btnTitle?: string;
  onPress?: () => void;
  testID?: string;
};

/** A read-only row with a label and a value. */
export function LabeledInput({
  label,
  value,
  isFocused = false,
  disabled = false,
  rightComponent,
  numberOfLines,
  ellipsizeMode,
  containerStyle,
  isBtnVisible = false,
  btnTitle,
  onPress,
  testID,
}: Props) {
  const wrap = useRowWrap();
  // A state beside the label keeps its line: the label wraps first.
  const isState = !value && !!rightComponent;
  const text = !isState && (
    <Text
      numberOfLines={numberOfLines}
      ellipsizeMode={ellipsizeMode}
      style={[styles.value, !label && styles.alone, disabled && styles.disabledValue]}
    >
      {value}
    </Text>
  );
  return (
    <>
      <View
        style={[
          styles.row,
          !isState && wrap,
          isFocused && styles.focused,
          disabled && styles.disabled,
          containerStyle,
        ]}
        testID={testID}
      >
        {label ? (
          <>
            <Text style={[styles.label, isState && styles.breaking]}>{label}</Text>
            <View style={[styles.right, isState && styles.state]}>
              {text}
              {rightComponent}
            </View>
          </>
        ) : (
          <>
            {text}
            {rightComponent}
          </>
        )}
      </View>
      {isBtnVisible && <Button type={ButtonType.Main} title={btnTitle} onPress={onPress} />}
    </>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 8,
    width: '100%',
    minHeight: 48,
    paddingVertical: 8,
    paddingHorizontal: 16,
    borderRadius: 8,
    borderWidth: 1,
    borderColor: COLORS.Transparent,
    backgroundColor: COLORS.Opacity.Gray,
  },
  focused: { borderColor: COLORS.Brand.Purple },
  disabled: { opacity: 0.5 },
  label: { ...Typography.Info, flexShrink: 0, maxWidth: '50%', color: COLORS.Text.Info },
  right: { flexDirection: 'row', alignItems: 'center', flexShrink: 1, gap: 8 },
  breaking: { flexShrink: 1 },
  state: { flexShrink: 0, maxWidth: '55%' },
  value: { ...Typography.Info, flexShrink: 1, color: COLORS.Text.Primary },
  alone: { flexGrow: 1 },
  disabledValue: { color: COLORS.Text.Disable },
});
