import { useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { type FilterOption, FilterPanel, type FilterPanelHandle, FilterTagsList } from '@/shared/ui';
import type { GallerySection } from '../types';
import { State } from './State';

const filters = ['Ожидает', 'В обработке', 'Не удалось', 'Отклонено платёжной системой'].map(
  (title, index) => ({
    title,
    value: String(index),
  }),
);

function Filters() {
  const panel = useRef<FilterPanelHandle>(null);
  const [applied, setApplied] = useState<{ start: string; end: string; options: readonly FilterOption[] }>({
    start: '2025-03-01',
    end: '',
    options: filters.slice(1, 3),
  });
  return (
    <>
      <State name="Applied filters">
        <FilterTagsList
          startDate={applied.start}
          endDate={applied.end}
          filtersList={applied.options}
          onTagClose={(option) => panel.current?.closeFilter(option)}
          onDateTagClose={() => {
            panel.current?.clearCalendar();
            setApplied({ ...applied, start: '', end: '' });
          }}
          testID="kit.tags"
        />
      </State>
      <State name="Filter sheet" style={styles.wide}>
        <FilterPanel
          ref={panel}
          filters={filters}
          withAllFilter
          onConfirm={(start, end, options) => setApplied({ start, end, options })}
          onClose={() => {}}
          testID="kit.filter"
        />
      </State>
    </>
  );
}

export const kitFilters: GallerySection = {
  name: 'kit-filters',
  title: 'Filters and the date wheel',
  render: () => <Filters />,
};

const styles = StyleSheet.create({ wide: { marginHorizontal: -16 } });
