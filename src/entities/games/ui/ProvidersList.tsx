import { StyleSheet, Text, View } from 'react-native';
import { useTranslation } from '@/shared/i18n';
import { COLORS, PressableOpacity, SkeletonProviders, SkeletonText, Strip, Typography } from '@/shared/ui';
import type { Provider } from '../catalogue/useProvidersStore';
import { openProvider } from '../openGames';
import { ProviderLogo } from './ProviderLogo';

const ITEM_WIDTH = 140;
const GAP = 8;

type Props = { providers: Provider[]; loading: boolean };

/** The strip of providers; nothing when there are none. */
export function ProvidersList({ providers, loading }: Props) {
  const { t } = useTranslation('providers');
  if (loading) return <ProvidersListSkeleton />;
  if (providers.length === 0) return null;
  return (
    <View style={styles.block}>
      <Text role="heading" style={styles.title}>
        {t('title')}
      </Text>
      <Strip
        data={providers}
        interval={ITEM_WIDTH + GAP}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item }) => (
          <PressableOpacity
            accessibilityLabel={item.provider ?? undefined}
            onPress={() => item.provider && openProvider(item.provider)}
            testID={`providers.${item.id}`}
          >
            <ProviderLogo provider={item} width={ITEM_WIDTH} />
          </PressableOpacity>
        )}
        contentContainerStyle={styles.row}
      />
    </View>
  );
}

export const ProvidersListSkeleton = () => (
  <View style={[styles.block, styles.waiting]}>
    <SkeletonText width={87} height={23} style={styles.bar} />
    <SkeletonProviders style={styles.bars} />
  </View>
);

const styles = StyleSheet.create({
  block: { gap: 16, marginBottom: 32 },
  title: { ...Typography.Headline1Bold, marginHorizontal: 16, color: COLORS.Text.Primary },
  row: { gap: GAP, paddingHorizontal: 16 },
  waiting: { overflow: 'hidden' },
  bar: { marginLeft: 16 },
  bars: { marginTop: 0 },
});
