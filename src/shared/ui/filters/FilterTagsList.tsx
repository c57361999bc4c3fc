import { ScrollView, StyleSheet, View } from 'react-native';
import { parseDate } from '@/shared/lib/dates';
import { COLORS } from '../theme';
import { FilterTag } from './FilterTag';
import type { FilterOption } from './filterOptions';

type Props = {
  /** Days as "yyyy-MM-dd"; empty or absent for none. */
  startDate?: string;
  endDate?: string;
  filtersList?: readonly FilterOption[];
  onTagClose?: (option: FilterOption) => void;
  onDateTagClose: () => void;
  testID?: string;
};

/** The applied filters above a list, each of which can be closed. */
export function FilterTagsList(props: Props) {
  const { filtersList = [], onTagClose, onDateTagClose, testID } = props;
  const fromDate = parseDate(props.startDate);
  const toDate = parseDate(props.endDate);
  return (
    <View style={styles.row} testID={testID}>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.chips}
        testID={testID && `${testID}.filter.list`}
      >
        {filtersList.map((option) => (
          <FilterTag
            key={option.value}
            text={option.title}
            onClose={() => onTagClose?.(option)}
            testID={testID && `${testID}.filter.${option.value}`}
          />
        ))}
        {(fromDate || toDate) && (
          <FilterTag
            fromDate={fromDate}
            toDate={toDate}
            onClose={onDateTagClose}
            testID={testID && `${testID}.date`}
          />
        )}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { backgroundColor: COLORS.Background.Black },
  chips: { gap: 8 },
});
