import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { type GamesStackParamList, GamesStackRoutes } from '@/navigation/routes';
import { useTranslation } from '@/shared/i18n';
import { ArrowRightIcon, COLORS, PressableOpacity, SearchIcon, Typography } from '@/shared/ui';

type Props = {
  title?: string;
  withoutSearch?: boolean;
  /** Outside the games stack both actions must be given: their screens belong to it. */
  onSearchPress?: () => void;
  onProvidersPress?: () => void;
  searchTestID?: string;
  containerStyle?: StyleProp<ViewStyle>;
};

/** A search button and the way to the list of game providers. */
export function ProviderSelector(props: Props) {
  const { title, withoutSearch, onSearchPress, onProvidersPress, searchTestID, containerStyle } = props;
  const { t } = useTranslation(['providers', 'navigation']);
  const navigation = useNavigation<NavigationProp<GamesStackParamList>>();
  const label = title ?? t('providers:title');
  return (
    <View style={[styles.row, containerStyle]}>
      {!withoutSearch && (
        <PressableOpacity
          accessibilityLabel={t('navigation:search')}
          onPress={onSearchPress ?? (() => navigation.navigate(GamesStackRoutes.Search))}
          style={[styles.button, styles.search]}
          testID={searchTestID}
        >
          <SearchIcon width={14} height={14} color={COLORS.Icons.Tertiary} />
        </PressableOpacity>
      )}
      <PressableOpacity
        accessibilityLabel={label}
        onPress={onProvidersPress ?? (() => navigation.navigate(GamesStackRoutes.Providers))}
        style={[styles.button, styles.providers]}
      >
        <Text numberOfLines={1} style={styles.title}>
          {label}
        </Text>
        <ArrowRightIcon style={styles.down} />
      </PressableOpacity>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8 },
  button: {
    height: 40,
    borderRadius: 8,
    borderWidth: 1,
    borderColor: COLORS.Divider.Standard,
    backgroundColor: COLORS.Background.Card,
  },
  search: { width: 40, alignItems: 'center', justifyContent: 'center' },
  providers: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 8,
    paddingHorizontal: 16,
  },
  title: { ...Typography.ButtonSmallRegular, flexShrink: 1, color: COLORS.Text.Primary },
  down: { transform: [{ rotate: '90deg' }] },
});
