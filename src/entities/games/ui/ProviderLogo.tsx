import { StyleSheet, Text, View } from 'react-native';
import { isSvgAddress } from '@/shared/lib/urls';
import { COLORS, ServerPicture, Typography } from '@/shared/ui';
import type { Provider } from '../catalogue/useProvidersStore';

const HEIGHT = 60;

type Props = { provider: Provider; width: number };

/** A provider's logo on its plate, or his name where the server has no logo. */
export function ProviderLogo({ provider, width }: Props) {
  const uri = provider.bigLogo?.url ?? '';
  const [logoWidth, logoHeight] = isSvgAddress(uri) ? [width * 0.7, HEIGHT * 0.7] : [90, 40];
  return (
    <View style={[styles.plate, { width }]}>
      {uri ? (
        <ServerPicture uri={uri} width={logoWidth} height={logoHeight} />
      ) : (
        <Text aria-hidden numberOfLines={2} style={styles.name}>
          {provider.provider}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  plate: {
    height: HEIGHT,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 16,
    backgroundColor: COLORS.Background.Card,
  },
  name: { ...Typography.ButtonSmallSemibold, padding: 8, color: COLORS.Text.Info, textAlign: 'center' },
});
