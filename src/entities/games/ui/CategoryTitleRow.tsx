import { type StyleProp, StyleSheet, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { COLORS, ServerPicture, Typography } from '@/shared/ui';

type Props = {
  title?: string | null;
  iconUrl?: string | null;
  iconSize?: number;
  numberOfLines?: number;
  titleStyle?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  testID?: string;
};

/** The title of a game category beside its icon; nothing at all when there is neither. */
export function CategoryTitleRow({
  title,
  iconUrl,
  iconSize = 24,
  numberOfLines = 1,
  titleStyle,
  containerStyle,
  testID,
}: Props) {
  const icon = iconUrl?.trim();
  if (!title && !icon) return null;
  return (
    <View style={[styles.row, containerStyle]} testID={testID}>
      {icon && <ServerPicture uri={icon} width={iconSize} testID={testID && `${testID}.icon`} />}
      {title ? (
        <Text numberOfLines={numberOfLines} ellipsizeMode="tail" style={[styles.title, titleStyle]}>
          {title}
        </Text>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexGrow: 1, flexDirection: 'row', alignItems: 'center', gap: 8 },
  title: { ...Typography.Headline2Bold, flex: 1, color: COLORS.Text.Primary },
});
