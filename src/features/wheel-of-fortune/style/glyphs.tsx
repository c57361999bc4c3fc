import Svg, { Circle, Path, Rect } from 'react-native-svg';
import { COLORS } from '@/shared/ui';
import { WHEEL_COLORS } from './theme';

type Props = { size?: number };

const rounded = { fill: 'none', strokeLinecap: 'round', strokeLinejoin: 'round' } as const;

export const CloseGlyph = ({ size = 24 }: Props) => (
  <Svg width={size} height={size} viewBox="0 0 24 24">
    <Path d="M6 6L18 18M18 6L6 18" stroke={COLORS.Icons.Primary} strokeWidth={2} {...rounded} />
  </Svg>
);

export const BackGlyph = ({ size = 12 }: Props) => (
  <Svg width={size} height={size} viewBox="0 0 12 12">
    <Path d="M8 1.5L3.5 6L8 10.5" stroke={WHEEL_COLORS.brand} strokeWidth={1.8} {...rounded} />
  </Svg>
);

/** A question mark on a sheet. */
export const RulesGlyph = ({ size = 32 }: Props) => (
  <Svg width={size} height={size} viewBox="0 0 32 32">
    <Circle cx={16} cy={16} r={16} fill={WHEEL_COLORS.elevated} />
    <Rect x={8.5} y={8.5} width={15} height={15} rx={4} fill={COLORS.Icons.Tertiary} />
    <Path
      d="M13.6 14.2a2.4 2.4 0 1 1 3.6 2.1c-.8.5-1.2.9-1.2 1.7"
      stroke={WHEEL_COLORS.elevated}
      strokeWidth={1.6}
      {...rounded}
    />
    <Circle cx={16} cy={20.4} r={1} fill={WHEEL_COLORS.elevated} />
  </Svg>
);

/** A clipboard with a tick. */
export const ResultsGlyph = ({ size = 32 }: Props) => (
  <Svg width={size} height={size} viewBox="0 0 32 32">
    <Circle cx={16} cy={16} r={16} fill={WHEEL_COLORS.elevated} />
    <Path
      d="M11.5 9.5H13a3 3 0 0 1 6 0h1.5a2 2 0 0 1 2 2v10.5a2 2 0 0 1-2 2h-9a2 2 0 0 1-2-2v-10.5a2 2 0 0 1 2-2Z"
      fill={COLORS.Icons.Tertiary}
    />
    <Path d="M12.8 17l2.3 2.3l4.2-4.6" stroke={WHEEL_COLORS.elevated} strokeWidth={1.7} {...rounded} />
  </Svg>
);
