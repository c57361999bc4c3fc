import { StyleSheet, Text, View } from 'react-native';
import { useTranslation } from '@/shared/i18n';
import { COLORS, PressableOpacity, Typography } from '@/shared/ui';

type Props = { isExposed: boolean; onChange: (isExposed: boolean) => void };

/** The question whether the new player holds a public office or is close to somebody who does. */
export function PoliticallyExposedSection({ isExposed, onChange }: Props) {
  const { t } = useTranslation('registrationScreen');
  const title = t('politicallyExposed');
  return (
    <View
      role="radiogroup"
      aria-label={title}
      style={styles.section}
      testID="auth.register.politicallyExposed.section"
    >
      <Text style={styles.title} testID="auth.register.politicallyExposed.title">
        {title}
      </Text>
      <View style={styles.options}>
        <Option
          label={t('politicallyExposedNo')}
          selected={!isExposed}
          onPress={() => onChange(false)}
          testID="auth.register.politicallyExposed.no"
        />
        <Option
          label={t('politicallyExposedYes')}
          selected={isExposed}
          onPress={() => onChange(true)}
          testID="auth.register.politicallyExposed.yes"
        />
      </View>
    </View>
  );
}

type OptionProps = { label: string; selected: boolean; onPress: () => void; testID: string };

const Option = ({ label, selected, onPress, testID }: OptionProps) => (
  <PressableOpacity
    role="radio"
    aria-checked={selected}
    accessibilityLabel={label}
    hitSlop={8}
    onPress={onPress}
    style={styles.option}
    testID={testID}
  >
    <View style={[styles.ring, selected && styles.ringSelected]}>
      {selected && <View style={styles.dot} />}
    </View>
    <Text style={styles.label}>{label}</Text>
  </PressableOpacity>
);

const styles = StyleSheet.create({
  section: { gap: 12 },
  title: { ...Typography.BodyRegular, color: COLORS.Text.Primary },
  options: { flexDirection: 'row', gap: 32 },
  option: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  ring: {
    width: 16,
    height: 16,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    borderWidth: 1,
    borderColor: COLORS.Divider.Light,
  },
  ringSelected: { borderColor: COLORS.Icons.Brand },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: COLORS.Icons.Brand },
  label: { ...Typography.BodyRegular, color: COLORS.Text.Primary },
});
