import { cloneElement, type ReactElement, useEffect, useState } from 'react';
import {
  ActivityIndicator,
  Pressable,
  type PressableProps,
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { type GradientColors, gradientStyle } from '../gradient';
import { COLORS, Typography } from '../theme';
import { ButtonType } from './ButtonType';
import { DOUBLE_PRESS_MS } from './doublePress';
import { dashedLine, lookOf } from './looks';

type Props = Pick<PressableProps, 'accessibilityLabel' | 'accessibilityHint'> & {
  title?: string;
  onPress?: () => void;
  type?: ButtonType;
  /** Blocks touches. `loading` alone does not: pass both where a second press would hurt. */
  disabled?: boolean;
  /**
   * For an action with serious consequences: ignores touches that may have been meant for what was in its place a
   * moment ago.
   */
  isGuarded?: boolean;
  loading?: boolean;
  loadingText?: string;
  loadingTextStyle?: StyleProp<TextStyle>;
  icon?: ReactElement<{ width?: number; height?: number; fill?: string }>;
  iconWidth?: number;
  iconHeight?: number;
  gradient?: GradientColors;
  pressedGradient?: GradientColors;
  underlineStyle?: 'solid' | 'dashed';
  containerStyle?: StyleProp<ViewStyle>;
  pressedContainerStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  pressedTextStyle?: StyleProp<TextStyle>;
  disabledText?: StyleProp<TextStyle>;
  disabledContainer?: StyleProp<ViewStyle>;
  wrapperStyle?: StyleProp<ViewStyle>;
  /** How far the letters of its title may grow with the system's. */
  maxFontSizeMultiplier?: number;
  testID?: string;
};

type State = { pressed: boolean };

/** A guarded button has to be visible for a moment before it can be pressed. */
function useIsTouchable(isGuarded: boolean): boolean {
  const [isTouchable, setTouchable] = useState(!isGuarded);
  useEffect(() => {
    if (isTouchable) return undefined;
    const timer = setTimeout(() => setTouchable(true), DOUBLE_PRESS_MS);
    return () => clearTimeout(timer);
  }, [isTouchable]);
  return isTouchable;
}

/** The application's text button. Its looks are in `looks.ts`; callers rely on the order of the styles. */
export function Button(props: Props) {
  const { title, onPress, type, disabled = false, loading = false, wrapperStyle, testID } = props;
  const isLink = type === ButtonType.Link;
  const isTouchable = useIsTouchable(props.isGuarded === true);
  const button = (
    <Pressable
      role={isLink ? 'link' : 'button'}
      accessibilityLabel={props.accessibilityLabel ?? ((loading && props.loadingText) || title)}
      accessibilityHint={props.accessibilityHint}
      aria-disabled={disabled}
      aria-busy={loading}
      disabled={disabled}
      hitSlop={10}
      onPress={onPress && (() => onPress())}
      style={(state) => [boxStyle(props, state), !isTouchable && styles.untouchable]}
      testID={testID}
    >
      {(state) => (loading ? <Loading {...props} /> : <Content {...props} {...state} />)}
    </Pressable>
  );
  return wrapperStyle ? <View style={wrapperStyle}>{button}</View> : button;
}

function boxStyle(props: Props, { pressed }: State): StyleProp<ViewStyle> {
  const { type, disabled, containerStyle } = props;
  const look = lookOf(type);
  const gradient = disabled ? undefined : (pressed && props.pressedGradient) || props.gradient;
  const fill = gradient && [styles.gradient, gradientStyle(gradient)];

  if (type === ButtonType.Link) return [look.box, containerStyle, fill];
  if (type === ButtonType.SecondaryGray) return [look.box, pressed && look.pressedBox, containerStyle, fill];
  return [
    look.box,
    containerStyle,
    pressed && [look.pressedBox, props.pressedContainerStyle],
    disabled && [look.disabledBox, type === undefined && props.disabledContainer],
    fill,
  ];
}

function Content(props: Props & State) {
  const { type, title, icon, pressed, disabled, underlineStyle, testID } = props;
  const look = lookOf(type);
  const dashed = type === ButtonType.Link && underlineStyle === 'dashed';
  const takesPressedText = type === undefined || type === ButtonType.Secondary;

  const label = (
    <Text
      maxFontSizeMultiplier={props.maxFontSizeMultiplier ?? 1.3}
      // More would not fit the box.
      numberOfLines={type === ButtonType.Link ? undefined : 2}
      style={[
        look.label,
        props.textStyle,
        pressed && [look.pressedLabel, takesPressedText && props.pressedTextStyle],
        disabled && [look.disabledLabel, type === undefined && props.disabledText],
        dashed && dashedLine.label,
      ]}
      testID={testID && `${testID}.label`}
    >
      {title}
    </Text>
  );

  if (dashed) {
    return (
      <View style={[dashedLine.line, pressed && dashedLine.pressed, disabled && dashedLine.disabled]}>
        {label}
      </View>
    );
  }
  const iconAlone = !title && (type === ButtonType.Main || type === ButtonType.Secondary);
  return (
    <>
      {icon &&
        look.icon &&
        cloneElement(icon, {
          width: props.iconWidth ?? 16,
          height: props.iconHeight ?? 16,
          fill: look.icon[disabled ? 2 : pressed ? 1 : 0],
        })}
      {!iconAlone && label}
    </>
  );
}

function Loading({ type, disabled, loadingText, loadingTextStyle }: Props) {
  // A brand-coloured spinner would be invisible on the brand-coloured button.
  const onBrand = !disabled && (type === undefined || type === ButtonType.Main);
  return (
    <View style={styles.loading}>
      <ActivityIndicator size="small" color={onBrand ? COLORS.Icons.Secondary : COLORS.Icons.Brand} />
      {loadingText ? (
        <Text maxFontSizeMultiplier={1.3} style={[styles.loadingText, loadingTextStyle]}>
          {loadingText}
        </Text>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  untouchable: { pointerEvents: 'none' },
  // Without a border: the background picture would repeat itself underneath.
  gradient: {
    backgroundColor: COLORS.Transparent,
    borderColor: COLORS.Transparent,
    borderWidth: 0,
    overflow: 'hidden',
  },
  loading: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8 },
  loadingText: { ...Typography.ButtonSmallRegular, flexShrink: 1, color: COLORS.Text.Disable },
});
