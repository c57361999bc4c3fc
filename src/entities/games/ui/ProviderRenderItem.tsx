import { StyleSheet, Text } from 'react-native';
import { COLORS, PressableOpacity, Typography } from '@/shared/ui';
import type { Provider } from '../catalogue/useProvidersStore';
import { DEFAULT_ITEM_SIZE } from './itemSize';
import { ProviderLogo } from './ProviderLogo';

type Props = { item: Provider; onChange: (provider: Provider) => void; withoutName?: boolean };

/** A provider in a grid. */
export const ProviderRenderItem = ({ item, onChange, withoutName }: Props) => (
  <PressableOpacity
    accessibilityLabel={item.provider ?? undefined}
    onPress={() => onChange(item)}
    style={styles.cell}
    testID={`provider.${item.id}`}
  >
    <ProviderLogo provider={item} width={DEFAULT_ITEM_SIZE} />
    {!withoutName && (
      <Text aria-hidden numberOfLines={1} style={styles.name}>
        {item.provider}
      </Text>
    )}
  </PressableOpacity>
);

const styles = StyleSheet.create({
  cell: { width: DEFAULT_ITEM_SIZE, gap: 4 },
  name: { ...Typography.TitleBold, color: COLORS.Text.Primary },
});
