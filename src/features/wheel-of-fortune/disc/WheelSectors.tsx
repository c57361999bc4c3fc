import Svg, { G, Path, Text, TSpan } from 'react-native-svg';
import { sectorColor, sectorTitle, type WheelSector } from '../model';
import { WHEEL_COLORS, WHEEL_FONT } from '../style/theme';
import {
  CENTER,
  iconPosition,
  LABEL_OUTER_RADIUS,
  LINE_HEIGHT,
  labelTransform,
  layOutLabel,
  sectorPath,
  starPath,
  VIEWBOX,
} from './drawing';
import { WheelSectorIcon } from './WheelSectorIcon';

type Props = { sectors: readonly WheelSector[]; width: number };

/** The part that turns: the sectors with their names and icons. */
export function WheelSectors({ sectors, width }: Props) {
  const count = sectors.length;
  return (
    <>
      <Svg width={width} height={width} viewBox={`0 0 ${VIEWBOX} ${VIEWBOX}`}>
        {sectors.map((sector, index) => (
          <Path
            key={sector.id}
            d={sectorPath(index, count)}
            fill={sectorColor(sector) ?? WHEEL_COLORS.sectorFallback}
            stroke={WHEEL_COLORS.sectorStroke}
            strokeWidth={0.7}
          />
        ))}
        {sectors.map((sector, index) => (
          <G key={sector.id} transform={labelTransform(index, count)}>
            <SectorLabel
              text={sectorTitle(sector)}
              color={sector.textColor || WHEEL_COLORS.sectorText}
              count={count}
            />
          </G>
        ))}
        {sectors.map(
          (sector, index) =>
            !sector.iconUrl && (
              <Path key={sector.id} d={starPath(index, count)} fill={WHEEL_COLORS.goldLight} />
            ),
        )}
      </Svg>
      {sectors.map(
        ({ id, iconUrl }, index) =>
          iconUrl && <WheelSectorIcon key={id} uri={iconUrl} {...iconPosition(index, count, width)} />,
      )}
    </>
  );
}

/**
 * From the middle of capital letters to the baseline, in font sizes. Browsers and phones differ in their own
 * baselines.
 */
const CAPITALS_HALF = 0.355;

/** Reads from the middle outwards. */
function SectorLabel({ text, color, count }: { text: string; color: string; count: number }) {
  const { lines, size } = layOutLabel(text, count);
  return (
    <Text fill={color} fontFamily={WHEEL_FONT.bold} fontWeight="700" fontSize={size} textAnchor="end">
      {lines.map((line, index) => (
        <TSpan
          key={line}
          x={CENTER + LABEL_OUTER_RADIUS}
          y={CENTER + ((index - (lines.length - 1) / 2) * LINE_HEIGHT + CAPITALS_HALF) * size}
        >
          {line}
        </TSpan>
      ))}
    </Text>
  );
}
