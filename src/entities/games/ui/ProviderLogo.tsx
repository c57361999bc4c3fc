import { StyleSheet, View } from 'react-native';
import { isSvgAddress } from '@/shared/lib/urls';
import { COLORS, ServerPicture } from '@/shared/ui';
import type { Provider } from '../catalogue/useProvidersStore';

const HEIGHT = 60;

type Props = { provider: Provider; width: number };

/** A provider's logo on its plate. */
export function ProviderLogo({ provider, width }: Props) {
  const uri = provider.bigLogo?.url ?? '';
  const [logoWidth, logoHeight] = isSvgAddress(uri) ? [width * 0.7, HEIGHT * 0.7] : [90, 40];
  return (
    <View style={[styles.plate, { width }]}>
      {uri ? <ServerPicture uri={uri} width={logoWidth} height={logoHeight} /> : null}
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
});
