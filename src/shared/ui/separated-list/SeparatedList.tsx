import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { COLORS } from '../theme';
import { type ListIcon, SeparatedListItem } from './SeparatedListItem';

export type SeparatedListEntry = {
  title: string;
  icon?: ListIcon;
  /** Replaces `icon`. */
  iconUrl?: string | null;
  additionalInfo?: string | null;
  onPress?: () => void;
  testID?: string;
};

type Props = { data: readonly SeparatedListEntry[]; style?: StyleProp<ViewStyle> };

/** Rows in one rounded card, with a thin line between them. */
export const SeparatedList = ({ data, style }: Props) => (
  <View style={[styles.card, style]}>
    {data.map(({ icon, ...entry }, index) => (
      <SeparatedListItem
        // biome-ignore lint/suspicious/noArrayIndexKey: two rows may have one title
        key={`${entry.title}${index}`}
        {...entry}
        Icon={icon}
        partOfList
        lastElement={index === data.length - 1}
      />
    ))}
  </View>
);

const styles = StyleSheet.create({
  card: {
    paddingHorizontal: 16,
    borderRadius: 16,
    overflow: 'hidden',
    backgroundColor: COLORS.Background.Body,
  },
});
