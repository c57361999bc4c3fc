import { StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { COLORS, Typography } from '../theme';
import { ButtonType } from './ButtonType';

/** How a button looks in each of its states. A state without an entry looks like the normal one. */
type ButtonLook = {
  box: ViewStyle;
  pressedBox?: ViewStyle;
  disabledBox?: ViewStyle;
  label: TextStyle;
  pressedLabel?: TextStyle;
  disabledLabel?: TextStyle;
  /** Fill of the icon: normal, pressed, disabled. A look without one draws no icon. */
  icon?: readonly [string, string, string];
};

const label: TextStyle = { ...Typography.ButtonSmallRegular, flexShrink: 1, textAlign: 'center' };
const row: ViewStyle = {
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'center',
  gap: 4,
  paddingHorizontal: 12,
  borderRadius: 8,
};
const mainLabel: TextStyle = { color: COLORS.Text.Secondary };
const disabledLabel: TextStyle = { color: COLORS.Text.Disable };
const filled = (color: string): ViewStyle => ({ backgroundColor: color, borderColor: color });

const main: ButtonLook = {
  box: { ...row, ...filled(COLORS.Buttons.Brand), height: 40, borderWidth: 1 },
  pressedBox: filled(COLORS.Buttons.BrandClick),
  disabledBox: { backgroundColor: COLORS.Buttons.Disabled, borderWidth: 0 },
  label: { ...label, ...mainLabel },
  disabledLabel,
  icon: [COLORS.Icons.Secondary, COLORS.Icons.Secondary, COLORS.Icons.Disabled],
};

const looks = {
  [ButtonType.Main]: main,
  [ButtonType.Secondary]: {
    box: { ...row, height: 40, borderWidth: 1, borderColor: COLORS.Buttons.Brand },
    pressedBox: filled(COLORS.Buttons.BrandHover),
    disabledBox: { borderColor: COLORS.Buttons.Disabled },
    label: { ...label, color: COLORS.Text.Brand },
    pressedLabel: mainLabel,
    disabledLabel,
    icon: [COLORS.Icons.Brand, COLORS.Icons.Secondary, COLORS.Icons.Disabled],
  },
  [ButtonType.SecondaryGray]: {
    box: { ...row, height: 32, backgroundColor: COLORS.Background.Card },
    pressedBox: { backgroundColor: COLORS.Buttons.BrandClick },
    label: { ...label, color: COLORS.Text.Brand },
  },
  [ButtonType.Link]: {
    // Easy to touch, but no higher than its line in the layout.
    box: { marginVertical: -8, paddingVertical: 8 },
    label: { ...label, color: COLORS.Text.Brand, textDecorationLine: 'underline' },
    pressedLabel: { color: COLORS.Buttons.BrandClick, textDecorationLine: 'none' },
    disabledLabel,
  },
} satisfies Record<ButtonType, ButtonLook>;

export const lookOf = (type: ButtonType | undefined): ButtonLook => looks[type ?? ButtonType.Main];

/** The dashed line under a "dashed" link; it stays while the link is pressed. */
export const dashedLine = StyleSheet.create({
  line: { borderBottomWidth: 1, borderStyle: 'dashed', borderColor: COLORS.Text.Brand, alignSelf: 'center' },
  pressed: { borderColor: COLORS.Buttons.BrandClick },
  disabled: { borderColor: COLORS.Buttons.Disabled },
  label: { textDecorationLine: 'none' },
});
