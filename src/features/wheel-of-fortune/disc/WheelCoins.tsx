import { Image, StyleSheet } from 'react-native';
import { COLORS } from '@/shared/ui';
import {
  wheelCoinBottomPicture,
  wheelCoinLowerPicture,
  wheelCoinRightPicture,
  wheelCoinUpperPicture,
} from '@/shared/ui/images';

/** Positions of the coins around the rim, relative to the size of the disc. */
const COINS = [
  { source: wheelCoinUpperPicture, left: 0.7359, top: -0.0524, width: 0.2225, aspectRatio: 89 / 98 },
  { source: wheelCoinRightPicture, left: 0.8593, top: 0.1823, width: 0.1925, aspectRatio: 33 / 34 },
  { source: wheelCoinLowerPicture, left: -0.063, top: 0.6555, width: 0.27, aspectRatio: 324 / 319 },
  { source: wheelCoinBottomPicture, left: 0.0159, top: 0.8526, width: 0.1958, aspectRatio: 47 / 45 },
];

export const WheelCoins = ({ size }: { size: number }) =>
  COINS.map(({ source, left, top, width, aspectRatio }) => (
    <Image
      key={left}
      source={source}
      style={[
        styles.coin,
        {
          left: left * size,
          top: top * size,
          width: width * size,
          height: (width * size) / aspectRatio,
        },
      ]}
    />
  ));

const styles = StyleSheet.create({
  coin: {
    position: 'absolute',
    borderRadius: 1_000,
    boxShadow: `0 6px 14px -5px ${COLORS.Opacity.Black[70]}`,
  },
});
