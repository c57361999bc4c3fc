import { useQuery } from '@apollo/client/react';
import { ActivityIndicator, FlatList, Image, StyleSheet, Text, View } from 'react-native';
import { useAppConfig } from '@/entities/app-config';
import { CategoriesByIdDocument, LobbyNavigationCategoriesDocument } from '@/entities/games';
import { useTranslation } from '@/shared/i18n';
import { ErrorPlaceholder } from '@/shared/ui';
import { Logo } from '@/shared/ui/icons';
import { COLORS, Typography } from '@/shared/ui/theme';

/** Where the navigation will stand: the market and its game categories, read through both endpoints. */
export function FirstRoad() {
  const { t } = useTranslation('header');
  const { config, loading, refetch } = useAppConfig();
  const placement = useQuery(LobbyNavigationCategoriesDocument);
  const ids = placement.data?.categoryPlacementv2?.categoryPlacement?.lobbyCategories?.map(({ id }) =>
    String(id),
  );
  const categories = useQuery(CategoriesByIdDocument, { variables: { ids: ids ?? [] }, skip: !ids });

  const retry = () => {
    void refetch();
    void placement.refetch();
    if (ids) void categories.refetch();
  };
  const items = categories.data?.categoriesById;

  return (
    <View style={styles.screen}>
      <View style={styles.header}>
        <Logo />
        <Text style={styles.country} testID="first-road.country">
          {config?.country?.name}
        </Text>
      </View>
      {items ? (
        <FlatList
          data={items}
          keyExtractor={(item) => String(item?.id)}
          contentContainerStyle={styles.list}
          renderItem={({ item }) => (
            <View style={styles.row} testID="first-road.category">
              <Image source={{ uri: item?.icon?.url ?? undefined }} style={styles.icon} />
              <Text style={styles.name}>{item?.name}</Text>
            </View>
          )}
        />
      ) : loading || placement.loading || categories.loading ? (
        <ActivityIndicator
          style={styles.pending}
          color={COLORS.Icons.Brand}
          accessibilityLabel={t('deposit')}
        />
      ) : (
        <ErrorPlaceholder onRetry={retry} testID="first-road.error" />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: COLORS.Background.Black },
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', padding: 16 },
  country: { ...Typography.BodyRegular, color: COLORS.Text.Info },
  list: { padding: 16, gap: 8 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 12,
    borderRadius: 12,
    backgroundColor: COLORS.Background.Card,
  },
  icon: { width: 28, height: 28 },
  name: { ...Typography.TitleBold, color: COLORS.Text.Primary },
  pending: { flex: 1 },
});
