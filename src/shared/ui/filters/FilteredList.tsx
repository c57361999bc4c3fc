import { type ComponentProps, type ReactNode, useRef, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useTranslation } from '@/shared/i18n';
import { parseDate } from '@/shared/lib/dates';
import { useDialogFocus } from '../focus/focusInPage';
import { PagedList } from '../paged-list';
import { Screen, useRefresh } from '../screen';
import { COLORS, Typography } from '../theme';
import { FilterPanel, type FilterPanelHandle } from './FilterPanel';
import { FilterTagsList } from './FilterTagsList';
import type { FilterOption } from './filterOptions';

type Applied = { startDay: string; endDay: string; selected: readonly FilterOption[] };

const NOTHING: Applied = { startDay: '', endDay: '', selected: [] };

const nameOf = ({ startDay, endDay, selected }: Applied): string =>
  JSON.stringify([startDay, endDay, selected.map(({ value }) => value).sort()]);

/** A day begins at midnight in the player's time zone; the server expects that instant. */
const beginOf = (day: string): string | undefined => parseDate(day)?.toISOString();

/** The filter of a list. Its query depends on it, so the state is kept beside the query. */
export function useListFilter() {
  const [applied, apply] = useState(NOTHING);
  const { startDay, endDay, selected } = applied;
  return {
    applied,
    apply,
    selected,
    isEmpty: !startDay && !endDay && selected.length === 0,
    from: beginOf(startDay),
    to: beginOf(endDay),
  };
}

type Props<Item> = Omit<ComponentProps<typeof PagedList<Item>>, 'footer'> & {
  title: string;
  filter: ReturnType<typeof useListFilter>;
  options?: readonly FilterOption[];
  withAllFilter?: boolean;
  withoutDatePicker?: boolean;
  /** False for a list that has nothing to filter. */
  withFilter?: boolean;
  footer?: ReactNode;
  /** Prefix of all test ids: "bets.casino". */
  name: string;
  testID?: string;
};

/** The screen of a history: a paged list, a filter sheet, and a chip for each applied filter. */
export function FilteredList<Item>({
  title,
  filter,
  options,
  withAllFilter,
  withoutDatePicker,
  withFilter = true,
  footer,
  name,
  testID,
  empty,
  ...list
}: Props<Item>) {
  const { t } = useTranslation(['searchInput', 'filters']);
  const [isOpen, setOpen] = useState(false);
  const panel = useRef<FilterPanelHandle>(null);
  const { applied, apply } = filter;
  const { dialog, covered } = useDialogFocus(isOpen);
  const { onRefresh } = useRefresh(list.pages.refetch);

  const confirm = (next: Applied) => {
    // The query follows the filter. Applying the same filter again refreshes the list.
    if (nameOf(next) === nameOf(applied)) onRefresh();
    apply(next);
    setOpen(false);
  };

  return (
    <Screen
      header={{
        title,
        withFilter: withFilter || isOpen,
        isFilterOpened: isOpen,
        onFilterPress: () => setOpen(true),
        testID: `${name}.header`,
      }}
      scrolls={false}
      footer={isOpen ? undefined : footer}
      testID={testID}
    >
      <View ref={covered} aria-hidden={isOpen} style={styles.content}>
        {!filter.isEmpty && (
          <View style={styles.chips}>
            <FilterTagsList
              startDate={applied.startDay}
              endDate={applied.endDay}
              filtersList={applied.selected}
              onTagClose={(option) => panel.current?.closeFilter(option)}
              onDateTagClose={() => {
                panel.current?.clearCalendar();
                apply({ ...applied, startDay: '', endDay: '' });
              }}
              testID={`${name}.filters.tags`}
            />
          </View>
        )}
        <PagedList
          {...list}
          empty={filter.isEmpty ? empty : <Text style={styles.nothing}>{t('nothingFound')}</Text>}
          testID={`${name}.list`}
        />
      </View>
      {/* Stays mounted, so that ticks that were not applied are still there when it opens again. */}
      <View
        ref={dialog}
        role="dialog"
        aria-label={t('filters:show')}
        accessibilityViewIsModal={isOpen}
        style={[styles.panel, !isOpen && styles.hidden]}
        testID={`${name}.filters.panel.container`}
      >
        <FilterPanel
          ref={panel}
          isVisible={isOpen}
          filters={options}
          withAllFilter={withAllFilter}
          withoutDatePicker={withoutDatePicker}
          onConfirm={(startDay, endDay, selected) => confirm({ startDay, endDay, selected })}
          onClose={() => setOpen(false)}
          testID={`${name}.filters.panel`}
        />
      </View>
    </Screen>
  );
}

const styles = StyleSheet.create({
  content: { flex: 1 },
  chips: { paddingHorizontal: 16, paddingBottom: 8 },
  nothing: { ...Typography.BodyRegular, color: COLORS.Text.Info, padding: 48, textAlign: 'center' },
  panel: {
    position: 'absolute',
    top: 0,
    right: 0,
    left: 0,
    maxHeight: '100%',
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  hidden: { display: 'none' },
});
