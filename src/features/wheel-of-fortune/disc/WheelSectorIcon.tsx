import { Image, View } from 'react-native';
import { isSvgAddress } from '@/shared/lib/urls';
import { prefetchSvg, ServerPicture } from '@/shared/ui';

type Props = { uri: string; left: number; top: number; size: number };

export const WheelSectorIcon = ({ uri, left, top, size }: Props) => (
  <View style={{ position: 'absolute', left, top, width: size, height: size }}>
    <ServerPicture uri={uri} width={size} />
  </View>
);

/** Loads the icons before they are shown, each of them once. */
export function prefetchSectorIcons(uris: readonly string[]): void {
  for (const uri of new Set(uris)) {
    if (isSvgAddress(uri)) void prefetchSvg(uri);
    else void Image.prefetch(uri).catch(() => false);
  }
}
