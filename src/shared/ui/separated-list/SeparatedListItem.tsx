import { cloneElement, type ReactElement } from 'react';
import { type ColorValue, Pressable, StyleSheet, Text, View } from 'react-native';
import { ServerPicture } from '../svg';
import { COLORS, Typography } from '../theme';

export type ListIcon = ReactElement<{ fill?: ColorValue }>;

type Props = {
  title: string;
  /** Used without an `iconUrl`; it takes the brand's colour while the row is pressed. */
  Icon?: ListIcon;
  iconUrl?: string | null;
  /** A second, smaller line. */
  additionalInfo?: string | null;
  onPress?: () => void;
  /** In a list a row has no card of its own, and a line below it unless it is the last one. */
  partOfList?: boolean;
  lastElement?: boolean;
  testID?: string;
};

/** A row that opens something: an icon, a title and optionally a second line. */
export function SeparatedListItem({
  title,
  Icon,
  iconUrl,
  additionalInfo,
  onPress,
  partOfList = false,
  lastElement = false,
  testID,
}: Props) {
  return (
    <Pressable
      role={onPress && 'button'}
      disabled={!onPress}
      onPress={onPress}
      style={[styles.row, !partOfList && styles.card]}
      testID={testID}
    >
      {({ pressed }) => (
        <>
          {iconUrl ? (
            <ServerPicture uri={iconUrl} width={20} style={pressed && styles.pressedPicture} />
          ) : (
            Icon && (pressed ? cloneElement(Icon, { fill: COLORS.Icons.Brand }) : Icon)
          )}
          <View style={[styles.texts, partOfList && !lastElement && styles.separated]}>
            <Text style={[styles.title, pressed && styles.pressedText]}>{title}</Text>
            {additionalInfo ? (
              <Text style={[styles.info, pressed && styles.pressedText]}>{additionalInfo}</Text>
            ) : null}
          </View>
        </>
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  card: { paddingHorizontal: 16, borderRadius: 16, backgroundColor: COLORS.Background.Body },
  pressedPicture: { opacity: 0.8 },
  texts: { flex: 1, paddingVertical: 12 },
  separated: { borderBottomWidth: 1, borderBottomColor: COLORS.Background.Card },
  title: { ...Typography.ButtonSemibold, color: COLORS.Text.Primary },
  info: { ...Typography.Info, color: COLORS.Text.Info },
  pressedText: { color: COLORS.Text.Brand },
});
