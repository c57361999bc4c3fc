import { format } from 'date-fns/format';
import { type Ref, useEffect, useImperativeHandle, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useTranslation } from '@/shared/i18n';
import { CloseButton } from '../button/CloseButton';
import { PressableOpacity } from '../button/PressableOpacity';
import { CrossIcon } from '../icons';
import { COLORS, Typography } from '../theme';
import { DateWheel } from './DateWheel';
import { clearSide, type DateRange, emptyRange, turn } from './dateRange';

export type DateFilterPickerHandle = { clear(): void };

type Props = {
  ref?: Ref<DateFilterPickerHandle>;
  /** Called once after the first render, and after each change; without a date while none is chosen. */
  onStartDayChanged: (day?: Date) => void;
  onEndDayChanged: (day?: Date) => void;
  testID?: string;
};

/** Two date fields above one wheel, which changes the field that was pressed last. */
export function DateFilterPicker({ ref, onStartDayChanged, onEndDayChanged, testID }: Props) {
  const [range, setRange] = useState(() => emptyRange(new Date()));
  const [active, setActive] = useState<keyof DateRange>('start');
  const clear = (side: keyof DateRange) => setRange(clearSide(range, side, new Date()));
  useImperativeHandle(ref, () => ({ clear: () => setRange(emptyRange(new Date())) }), []);

  const { start, end } = range;
  useEffect(
    () => (start.isChosen ? onStartDayChanged(start.date) : onStartDayChanged()),
    [start, onStartDayChanged],
  );
  useEffect(() => (end.isChosen ? onEndDayChanged(end.date) : onEndDayChanged()), [end, onEndDayChanged]);

  const field = (side: keyof DateRange, name: 'from' | 'to') => (
    <Field
      name={name}
      date={range[side].isChosen ? range[side].date : undefined}
      isActive={active === side}
      onPress={() => setActive(side)}
      onClear={() => clear(side)}
      testID={testID && `${testID}.${name}`}
    />
  );

  return (
    <View testID={testID}>
      <View style={styles.header} testID={testID && `${testID}.header`}>
        {field('start', 'from')}
        {field('end', 'to')}
      </View>
      <View style={styles.calendar} testID={testID && `${testID}.calendar.container`}>
        <DateWheel
          value={range[active].date}
          onChange={(date) => setRange(turn(range, active, date))}
          testID={testID && `${testID}.calendar.container.date.picker`}
        />
      </View>
    </View>
  );
}

type FieldProps = {
  name: 'from' | 'to';
  date: Date | undefined;
  isActive: boolean;
  onPress: () => void;
  onClear: () => void;
  testID: string | undefined;
};

function Field({ name, date, isActive, onPress, onClear, testID }: FieldProps) {
  const { t } = useTranslation(['calendar', 'searchInput']);
  const part = (suffix: string) => testID && `${testID}.${suffix}`;
  const value = date ? format(date, 'dd.MM.yyyy') : t('calendar:date');
  return (
    <View style={styles.side} testID={part('container')}>
      <Text style={styles.label} testID={part('label')}>
        {t(`calendar:${name}`)}:
      </Text>
      <View style={[styles.field, isActive && styles.activeField]}>
        <PressableOpacity
          accessibilityLabel={`${t(`calendar:${name}`)}: ${value}`}
          aria-expanded={isActive}
          onPress={onPress}
          style={styles.fieldButton}
          testID={part('picker.button')}
        >
          <Text
            maxFontSizeMultiplier={1.2}
            style={[styles.value, !date && styles.placeholder]}
            testID={part('value')}
          >
            {value}
          </Text>
        </PressableOpacity>
        <CloseButton
          label={t('searchInput:clear')}
          icon={<CrossIcon testID={part('clear.button.icon')} />}
          hitSlop={12}
          onPress={onClear}
          testID={part('clear.button')}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  header: { flexDirection: 'row', gap: 16 },
  side: { flex: 1, gap: 8 },
  label: { ...Typography.FootnoteRegular, color: COLORS.Text.Primary },
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 44,
    paddingRight: 16,
    borderRadius: 16,
    borderWidth: 1,
    borderColor: COLORS.Divider.Standard,
    backgroundColor: COLORS.Opacity.White[20],
  },
  activeField: { borderColor: COLORS.Opacity.White[40] },
  fieldButton: { flex: 1, height: '100%', justifyContent: 'center', paddingLeft: 16 },
  value: { ...Typography.BodyRegular, color: COLORS.Text.Primary },
  placeholder: { color: COLORS.Opacity.White[40] },
  calendar: { marginTop: 16, borderRadius: 16, backgroundColor: COLORS.Background.Card },
});
