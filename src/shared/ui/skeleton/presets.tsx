import {
  Dimensions,
  type DimensionValue,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { Skeleton, SkeletonShape } from './Skeleton';

/** Placeholders of the common shapes, so that a screen's skeleton is a few lines. */

type BlockProps = { width?: DimensionValue; height?: DimensionValue; style?: StyleProp<ViewStyle> };
type RowProps = { style?: StyleProp<ViewStyle>; contentContainerStyle?: StyleProp<ViewStyle> };
type TextProps = BlockProps & { count?: number; gap?: number };

export const SkeletonText = ({ width = '100%', height = 16, style, count = 1, gap = 8 }: TextProps) =>
  Array.from({ length: count }, (_, line) => (
    <Skeleton
      // biome-ignore lint/suspicious/noArrayIndexKey: equal lines without a state
      key={line}
      width={width}
      height={height}
      style={line > 0 ? [style, { marginTop: gap }] : style}
    />
  ));

type AvatarProps = { width?: number; height?: number; style?: StyleProp<ViewStyle> };

export function SkeletonAvatar({ width, height, style }: AvatarProps) {
  const side = width || 48;
  return <Skeleton width={side} height={height || side} shape={SkeletonShape.CIRClE} style={style} />;
}

export const SkeletonButton = ({ width, height = 48, style }: BlockProps) => (
  <Skeleton width={width} height={height} borderRadius={8} style={style} />
);

export const SkeletonCard = ({ width, height = 200, style }: BlockProps) => (
  <Skeleton width={width} height={height} borderRadius={12} style={style} />
);

export const SkeletonFormField = ({ width, height = 56, style }: BlockProps) => (
  <Skeleton width={width} height={height} borderRadius={8} style={style} />
);

export const SkeletonImage = ({ width, height = 200, style }: BlockProps) => (
  <Skeleton width={width} height={height} style={style} />
);

/** A square picture over two lines of text. */
const Tile = ({ side, title }: { side: number; title: number }) => (
  <View style={styles.tile}>
    <Skeleton width={side} height={side} borderRadius={16} />
    <View>
      <SkeletonText width={55} />
      <SkeletonText width={title} height={18} style={styles.title} />
    </View>
  </View>
);

export const SkeletonGamesSlider = ({ style, contentContainerStyle }: RowProps) => (
  <View style={[styles.column, contentContainerStyle, style]}>
    <View style={styles.tiles}>
      <Tile side={170} title={170} />
      <Tile side={170} title={170} />
      <Tile side={170} title={170} />
    </View>
  </View>
);

export const SkeletonProviders = ({ style, contentContainerStyle }: RowProps) => (
  <View style={[styles.row, contentContainerStyle, style]}>
    <Skeleton width={140} height={60} borderRadius={16} />
    <Skeleton width={140} height={60} borderRadius={16} />
    <Skeleton width={140} height={60} borderRadius={16} />
  </View>
);

export const SkeletonSlider = ({ style, contentContainerStyle }: RowProps) => (
  <View style={[styles.row, contentContainerStyle, style]}>
    <Tile side={170} title={140} />
    <Tile side={170} title={140} />
    <Tile side={170} title={140} />
  </View>
);

/** Two game tiles side by side between the screen's margins. Read once: the application is portrait only. */
const GRID_TILE = (Dimensions.get('window').width - 40) / 2;

export const SkeletonVerticalGames = () => (
  <View style={styles.grid}>
    <Tile side={GRID_TILE} title={GRID_TILE - 20} />
    <Tile side={GRID_TILE} title={GRID_TILE - 20} />
    <Tile side={GRID_TILE} title={GRID_TILE - 20} />
    <Tile side={GRID_TILE} title={GRID_TILE - 20} />
  </View>
);

export const SkeletonItem = {
  Text: SkeletonText,
  Avatar: SkeletonAvatar,
  Button: SkeletonButton,
  Card: SkeletonCard,
  FormField: SkeletonFormField,
  Image: SkeletonImage,
  GamesSlider: SkeletonGamesSlider,
  Providers: SkeletonProviders,
  Slider: SkeletonSlider,
};

const styles = StyleSheet.create({
  tile: { gap: 4 },
  title: { marginTop: 4 },
  column: { gap: 8, marginTop: 16, paddingHorizontal: 16 },
  tiles: { flexDirection: 'row', gap: 8 },
  row: { flexDirection: 'row', gap: 8, marginTop: 16, paddingHorizontal: 16 },
  grid: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    gap: 8,
    paddingHorizontal: 16,
  },
});
