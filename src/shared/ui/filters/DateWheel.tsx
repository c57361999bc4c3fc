import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/shared/i18n';
import { COLORS } from '../theme';
import { ROW_HEIGHT, WheelColumn } from './WheelColumn';

const HEIGHT = 213;
const FIRST_YEAR = 1900;
const YEARS = 201;
const MONTHS = [
  'january',
  'february',
  'march',
  'april',
  'may',
  'june',
  'july',
  'august',
  'september',
  'october',
  'november',
  'december',
] as const;

type Props = { value: Date; onChange: (value: Date) => void; testID?: string };

const daysIn = (year: number, month: number) => new Date(year, month + 1, 0).getDate();

/** A wheel for a date; the time of day does not change. */
export function DateWheel({ value, onChange, testID }: Props) {
  const { t } = useTranslation('calendar');
  const [year, month, day] = [value.getFullYear(), value.getMonth(), value.getDate()];

  const turnTo = (toYear: number, toMonth: number, toDay: number) => {
    const next = new Date(value);
    // The 31st of a shorter month is its last day, not the first of the next one.
    next.setFullYear(toYear, toMonth, Math.min(toDay, daysIn(toYear, toMonth)));
    onChange(next);
  };
  const column = { height: HEIGHT, label: t('date') };

  return (
    <View style={styles.wheel} testID={testID}>
      <View style={styles.band} />
      <WheelColumn
        {...column}
        count={daysIn(year, month)}
        selected={day - 1}
        labelOf={(index) => String(index + 1)}
        onSelect={(index) => turnTo(year, month, index + 1)}
        testID={testID && `${testID}.day`}
      />
      <WheelColumn
        {...column}
        flex={2}
        count={MONTHS.length}
        selected={month}
        labelOf={(index) => t(`monthNames.${MONTHS[index] ?? 'january'}`)}
        onSelect={(index) => turnTo(year, index, day)}
        testID={testID && `${testID}.month`}
      />
      <WheelColumn
        {...column}
        flex={1.2}
        count={YEARS}
        selected={year - FIRST_YEAR}
        labelOf={(index) => String(FIRST_YEAR + index)}
        onSelect={(index) => turnTo(FIRST_YEAR + index, month, day)}
        testID={testID && `${testID}.year`}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  wheel: { flexDirection: 'row', height: HEIGHT },
  band: {
    pointerEvents: 'none',
    position: 'absolute',
    left: 4,
    right: 4,
    top: (HEIGHT - ROW_HEIGHT) / 2,
    height: ROW_HEIGHT,
    borderRadius: 8,
    backgroundColor: COLORS.Background.Tag,
  },
});
