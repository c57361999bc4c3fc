import { format } from 'date-fns/format';
import { StyleSheet, Text, View } from 'react-native';
import { useTranslation } from '@/shared/i18n';
import { CloseButton } from '../button/CloseButton';
import { CloseIcon } from '../icons';
import { COLORS, Typography } from '../theme';

type Props = {
  text?: string;
  fromDate?: Date;
  toDate?: Date;
  onClose: () => void;
  testID?: string;
};

/** A chip with an applied filter: a text, or the days of a range. */
export function FilterTag({ text, fromDate, toDate, onClose, testID }: Props) {
  const { t } = useTranslation('filters');
  const day = (name: 'from' | 'to', date: Date) => `${t(name)} ${format(date, 'dd.MM.yyyy')}`;
  return (
    <View style={styles.chip} testID={testID}>
      <Text style={styles.text} testID={testID && `${testID}.text`}>
        {text ?? (fromDate && day('from', fromDate))}
      </Text>
      {toDate && (
        <Text style={styles.text} testID={testID && `${testID}.to`}>
          {day('to', toDate)}
        </Text>
      )}
      <CloseButton
        icon={<CloseIcon color={COLORS.Icons.Brand} testID={testID && `${testID}.close.button.icon`} />}
        hitSlop={8}
        onPress={onClose}
        testID={testID && `${testID}.close.button`}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingVertical: 8,
    paddingHorizontal: 12,
    borderRadius: 32,
    backgroundColor: COLORS.Background.Card,
  },
  text: { ...Typography.Info, color: COLORS.Text.Brand },
});
