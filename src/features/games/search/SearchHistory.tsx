import { StyleSheet, Text, View } from 'react-native';
import { useTranslation } from '@/shared/i18n';
import { Button, ButtonType, COLORS, CrossCircleIcon, PressableOpacity, Typography } from '@/shared/ui';
import { useSearchHistory } from './useSearchHistory';

/** The last searches. Each can be repeated or deleted. */
export function SearchHistory({ onChoose }: { onChoose: (text: string) => void }) {
  const { t } = useTranslation(['searchInput', 'menu']);
  const { searchHistory, removeFromHistory, clearHistory } = useSearchHistory();
  if (searchHistory.length === 0) return null;
  return (
    <View style={styles.block}>
      <View style={styles.header}>
        <Text role="heading" style={styles.title}>
          {t('searchInput:recentSearches')}
        </Text>
        <Button
          type={ButtonType.Secondary}
          title={t('searchInput:clear')}
          onPress={clearHistory}
          containerStyle={styles.clear}
          testID="search-screen.history.clear"
        />
      </View>
      <View style={styles.chips}>
        {searchHistory.map((text) => (
          <View key={text} style={styles.chip}>
            <PressableOpacity
              onPress={() => onChoose(text)}
              style={styles.choose}
              testID={`search-screen.history.${text}`}
            >
              <Text numberOfLines={1} style={styles.text}>
                {text}
              </Text>
            </PressableOpacity>
            <PressableOpacity
              accessibilityLabel={`${t('searchInput:clear')}: ${text}`}
              hitSlop={8}
              onPress={() => removeFromHistory(text)}
              testID={`search-screen.history.${text}.remove`}
            >
              <CrossCircleIcon />
            </PressableOpacity>
          </View>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: 12 },
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 8 },
  title: { ...Typography.Headline2Bold, flexShrink: 1, color: COLORS.Text.Primary },
  clear: { height: 32 },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  chip: {
    // Two fit beside one another, however long they are.
    maxWidth: '48%',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingLeft: 12,
    paddingRight: 8,
    height: 32,
    borderRadius: 16,
    backgroundColor: COLORS.Background.Card,
  },
  choose: { flexShrink: 1, justifyContent: 'center', height: 32 },
  text: { ...Typography.ButtonSmallRegular, color: COLORS.Text.Primary },
});
