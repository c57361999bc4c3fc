import { StyleSheet, Text, View } from 'react-native';
import { Typography } from '@/shared/ui';
import type { GameV2 } from '../gameV2';

type Props = { tags: GameV2['customTags'] | undefined };

/** The server's badges over a game's picture. Touches go through them. */
export function GameTagBadges({ tags }: Props) {
  const shown = tags?.filter((tag) => !!tag);
  if (!shown?.length) return null;
  return (
    <View style={styles.row} testID="game-card.tags">
      {shown.map(({ id, name, tagColor, textColor }) => (
        <View
          key={id}
          style={[styles.badge, { backgroundColor: tagColor ?? undefined }]}
          testID={`game-card.tag.${id}`}
        >
          <Text numberOfLines={1} style={[styles.name, { color: textColor ?? undefined }]}>
            {name}
          </Text>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    position: 'absolute',
    top: 8,
    left: 8,
    right: 8,
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: 4,
    pointerEvents: 'none',
  },
  badge: { flexShrink: 1, maxWidth: '100%', paddingHorizontal: 6, paddingVertical: 1, borderRadius: 8 },
  name: { ...Typography.BadgeBold, fontWeight: '700' },
});
