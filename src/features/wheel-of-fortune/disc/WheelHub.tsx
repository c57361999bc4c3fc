import { Image, StyleSheet, View } from 'react-native';
import { wheelHubEmblemPicture, wheelHubPicture } from '@/shared/ui/images';
import { WheelHubLogo } from './WheelHubLogo';

/** The disc's fixed middle. Its ring and the ring's shadow reach beyond it. */
export function WheelHub({ size }: { size: number }) {
  const ring = { left: -0.1185 * size, top: -0.0658 * size, width: 1.237 * size };
  const emblem = { left: -0.0037 * size, top: -0.0037 * size, width: 1.0074 * size };
  return (
    <View style={[styles.hub, { width: size, height: size }]}>
      <Image source={wheelHubPicture} style={[styles.picture, ring, { height: ring.width * (344 / 317) }]} />
      <Image source={wheelHubEmblemPicture} style={[styles.picture, emblem, { height: emblem.width }]} />
      {/* Without this view a browser would paint the drawing below the pictures. */}
      <View>
        <WheelHubLogo width={0.7692 * size} height={0.4 * size} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  hub: { alignItems: 'center', justifyContent: 'center' },
  picture: { position: 'absolute' },
});
