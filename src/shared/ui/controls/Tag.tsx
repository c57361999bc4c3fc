import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { COLORS, Typography } from '../theme';

export enum TagType {
  Base = 0,
  Profile = 1,
  ProfileSuccess = 2,
}

type Props = {
  text?: string;
  leftIcon?: ReactNode;
  type?: TagType;
  /** Background in place of the type's own. */
  color?: string;
  containerStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  testID?: string;
};

/** A pill-shaped label that hugs its text. */
export const Tag = ({
  text,
  leftIcon,
  type = TagType.ProfileSuccess,
  color,
  containerStyle,
  textStyle,
  testID,
}: Props) => (
  <View
    style={[styles.tag, looks[type], containerStyle, color ? { backgroundColor: color } : null]}
    testID={testID}
  >
    {leftIcon}
    <Text style={[styles.text, textStyle]}>{text}</Text>
  </View>
);

const profile: ViewStyle = { paddingVertical: 8, paddingHorizontal: 16, borderRadius: 16 };

const looks: Record<TagType, ViewStyle> = {
  [TagType.Base]: {
    paddingVertical: 4,
    paddingHorizontal: 8,
    borderRadius: 8,
    backgroundColor: COLORS.Background.TagBase,
  },
  [TagType.Profile]: { ...profile, backgroundColor: COLORS.Brand.Purple },
  [TagType.ProfileSuccess]: { ...profile, backgroundColor: COLORS.Background.TagBase },
};

const styles = StyleSheet.create({
  tag: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: 4 },
  text: { ...Typography.BodyRegular, flexShrink: 1, color: COLORS.Text.Primary },
});
