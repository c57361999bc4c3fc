import { Image, StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { wheelRimPicture } from '@/shared/ui/images';
import type { WheelSector } from '../model';
import { WHEEL_COLORS } from '../style/theme';
import { type DiscMotion, useDiscRotation } from './useDiscRotation';
import { WheelCoins } from './WheelCoins';
import { WheelHub } from './WheelHub';
import { WheelLight } from './WheelLight';
import { WheelPointer } from './WheelPointer';
import { WheelSectors } from './WheelSectors';

type Props = Omit<DiscMotion, 'sectorCount'> & {
  /** In their order on the disc. */
  sectors: readonly WheelSector[];
  size: number;
};

/** The turning disc in its rim. Each frame rotates one layer; nothing re-renders. */
export function WheelDisc({ sectors, size, ...motion }: Props) {
  const turned = useDiscRotation({ ...motion, sectorCount: sectors.length });
  const width = size * 0.88;
  const hub = size * 0.18;
  const inMiddle = (side: number) => ({
    position: 'absolute' as const,
    ...{ left: (size - side) / 2, top: (size - side) / 2, width: side, height: side },
  });
  return (
    <View style={{ width: size, height: size }} testID="wheel-disc">
      <View style={[inMiddle(size * 0.97), styles.band, { borderWidth: size * 0.06 }]} />
      <Image source={wheelRimPicture} resizeMode="contain" style={{ width: size, height: size }} />
      <Animated.View
        renderToHardwareTextureAndroid
        style={[inMiddle(width), styles.layer, turned]}
        testID="wheel-disc-sectors"
      >
        <WheelSectors sectors={sectors} width={width} />
      </Animated.View>
      <View style={[inMiddle(width), styles.untouchable]}>
        <WheelLight size={width} />
      </View>
      <View style={inMiddle(hub)}>
        <WheelHub size={hub} />
      </View>
      <WheelCoins size={size} />
      <WheelPointer size={size} />
    </View>
  );
}

const styles = StyleSheet.create({
  band: { borderRadius: 1_000, borderColor: WHEEL_COLORS.rim },
  untouchable: { pointerEvents: 'none' },
  // The browser keeps the layer as a texture and only rotates it.
  layer: { willChange: 'transform' } as object,
});
