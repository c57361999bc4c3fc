import { StyleSheet, Text, View } from 'react-native';
import { useTranslation } from '@/shared/i18n';
import { Checkbox } from '../controls';
import { COLORS, Typography } from '../theme';
import { type FilterOption, isSelected, toggleOption } from './filterOptions';

type Props = {
  filters: readonly FilterOption[];
  header?: string;
  selectedFilters: readonly FilterOption[];
  setSelectedFilters: (selected: readonly FilterOption[]) => void;
  withoutDivider?: boolean;
  withAllFilter?: boolean;
  testID?: string;
};

/** The sheet's check boxes, optionally with one for all of them. */
export function FiltersComponent(props: Props) {
  const { filters, header, selectedFilters, setSelectedFilters, withoutDivider, withAllFilter, testID } =
    props;
  const { t } = useTranslation('filters');
  const isAll = selectedFilters.length === filters.length;
  return (
    <View style={[styles.block, !withoutDivider && styles.divided]} testID={testID}>
      <Text style={styles.header} testID={testID && `${testID}.header`}>
        {header ?? t('show')}:
      </Text>
      {withAllFilter && (
        <Row
          title={t('all')}
          isChecked={isAll}
          onChange={() => setSelectedFilters(isAll ? [] : filters)}
          testID={testID && `${testID}.all`}
          containerID={testID && `${testID}.all.container`}
        />
      )}
      {filters.map((option) => (
        <Row
          key={option.value}
          title={option.title}
          isChecked={isSelected(selectedFilters, option)}
          onChange={() => setSelectedFilters(toggleOption(selectedFilters, option))}
          testID={testID && `${testID}.item.${option.value}`}
          containerID={testID && `${testID}.item.${option.value}`}
        />
      ))}
    </View>
  );
}

type RowProps = {
  title: string;
  isChecked: boolean;
  onChange: () => void;
  testID: string | undefined;
  containerID: string | undefined;
};

const Row = ({ title, isChecked, onChange, testID, containerID }: RowProps) => (
  <View style={styles.row} testID={containerID}>
    <Checkbox
      checked={isChecked}
      onChange={onChange}
      accessibilityLabel={title}
      testID={testID && `${testID}.checkbox`}
    />
    <Text style={styles.title} testID={testID && `${testID}.label`}>
      {title}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  block: { gap: 16 },
  divided: { paddingBottom: 16, borderBottomWidth: 1, borderColor: COLORS.Divider.Standard },
  header: { ...Typography.TitleRegular, color: COLORS.Text.Primary },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  title: { ...Typography.BodyRegular, flex: 1, color: COLORS.Text.Primary },
});
