import Svg, { Defs, LinearGradient, Path, Stop } from 'react-native-svg';
import { COLORS } from '@/shared/ui';
import { WHEEL_COLORS } from '../style/theme';

/** The drawing is 42 wide and 56 high, of which this much extends above the disc. */
const [WIDTH, HEIGHT, OVERHANG] = [42, 56, 27.4];

const BODY = 'M21 50L4.5 27A19 19 0 1 1 37.5 27L21 50z';

const scaleFor = (size: number) => (0.11 * size) / WIDTH;

/** How far the pointer extends above a disc of this size. */
export const pointerOverhang = (size: number): number => OVERHANG * scaleFor(size);

export function WheelPointer({ size }: { size: number }) {
  const scale = scaleFor(size);
  const width = WIDTH * scale;
  return (
    <Svg
      width={width}
      height={HEIGHT * scale}
      viewBox={`0 -4 ${WIDTH} ${HEIGHT}`}
      style={{ position: 'absolute', left: (size - width) / 2, top: -pointerOverhang(size), zIndex: 2 }}
      testID="wheel-pointer"
    >
      <Defs>
        <LinearGradient id="pointerFill" x1="0" y1="0" x2="0" y2="1">
          <Stop offset="0" stopColor={WHEEL_COLORS.goldLight} />
          <Stop offset="1" stopColor={WHEEL_COLORS.goldDeep} />
        </LinearGradient>
      </Defs>
      <Path d={BODY} fill={COLORS.Main.Black} opacity={0.35} transform="translate(0 2)" />
      <Path d={BODY} fill="url(#pointerFill)" stroke={WHEEL_COLORS.gold[0]} strokeWidth={2} />
      <Path d="M21 11a9 9 0 0 1 9 9c0 5-4 11-9 11s-9-6-9-11a9 9 0 0 1 9-9z" fill="#F5A623" opacity={0.9} />
    </Svg>
  );
}
