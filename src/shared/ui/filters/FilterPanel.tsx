import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useTranslation } from '@/shared/i18n';
import { formatDay } from '@/shared/lib/dates';
import { Button } from '../button';
import { CloseButton } from '../button/CloseButton';
import { CrossIcon } from '../icons';
import { useSystemBack } from '../system-back';
import { COLORS, Typography } from '../theme';
import { DateFilterPicker, type DateFilterPickerHandle } from './DateFilterPicker';
import { FiltersComponent } from './FiltersComponent';
import { type FilterOption, withoutOption } from './filterOptions';

export type FilterPanelHandle = {
  /** Empties both days; nothing is applied. */
  clearCalendar(): void;
  /** Removes one applied option and nothing else, for the cross of a chip. Ticks that were not applied stay. */
  closeFilter(option: FilterOption): void;
};

type Props = {
  ref?: Ref<FilterPanelHandle>;
  filters?: readonly FilterOption[];
  /** The days as "yyyy-MM-dd", empty when not chosen, and the options in the order in which they were chosen. */
  onConfirm: (startDay: string, endDay: string, selected: readonly FilterOption[]) => void;
  onClose: () => void;
  /** Hides the sheet of a screen that keeps it mounted: the choices stay, and system back closes it. */
  isVisible?: boolean;
  withoutDatePicker?: boolean;
  withAllFilter?: boolean;
  testID?: string;
};

/** The filter sheet of the histories. It keeps the player's choices until they are applied. */
export function FilterPanel(props: Props) {
  const {
    ref,
    filters,
    onConfirm,
    onClose,
    isVisible,
    withoutDatePicker = false,
    withAllFilter,
    testID,
  } = props;
  const { t } = useTranslation('filters');
  const [selected, setSelected] = useState<readonly FilterOption[]>([]);
  const [startDay, setStartDay] = useState('');
  const [endDay, setEndDay] = useState('');
  const [applied, setApplied] = useState({ startDay, endDay, selected });
  const calendar = useRef<DateFilterPickerHandle>(null);
  const part = (name: string) => testID && `${testID}.${name}`;
  useSystemBack(isVisible === true, onClose);

  const apply = (next: typeof applied) => {
    setApplied(next);
    onConfirm(next.startDay, next.endDay, next.selected);
  };

  useImperativeHandle(ref, () => ({
    clearCalendar() {
      calendar.current?.clear();
      setApplied({ ...applied, startDay: '', endDay: '' });
    },
    closeFilter(option) {
      setSelected(withoutOption(selected, option));
      apply({ ...applied, selected: withoutOption(applied.selected, option) });
    },
  }));

  return (
    <View style={[styles.sheet, isVisible === false && styles.hidden]} testID={testID}>
      <ScrollView
        alwaysBounceVertical={false}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.content}
      >
        {filters && (
          <FiltersComponent
            filters={filters}
            selectedFilters={selected}
            setSelectedFilters={setSelected}
            withAllFilter={withAllFilter}
            withoutDivider={withoutDatePicker}
            testID={part('filters')}
          />
        )}
        {!withoutDatePicker && (
          <DateFilterPicker
            ref={calendar}
            onStartDayChanged={(day) => setStartDay(day ? formatDay(day) : '')}
            onEndDayChanged={(day) => setEndDay(day ? formatDay(day) : '')}
            testID={part('calendar')}
          />
        )}
        <Button
          title={t('apply')}
          onPress={() => apply({ startDay, endDay, selected })}
          textStyle={styles.apply}
          testID={part('apply.button')}
        />
      </ScrollView>
      <CloseButton
        icon={<CrossIcon color={COLORS.Icons.Primary} testID={part('close.button.icon')} />}
        onPress={onClose}
        style={styles.close}
        testID={part('close.button')}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  sheet: {
    flexShrink: 1,
    borderWidth: 1,
    borderColor: COLORS.Divider.Standard,
    backgroundColor: COLORS.Background.Body,
  },
  hidden: { display: 'none' },
  content: { gap: 16, padding: 16 },
  apply: { ...Typography.ButtonSmallSemibold, color: COLORS.Text.Secondary },
  close: { position: 'absolute', top: 16, right: 16 },
});
