import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useCurrency } from '@/entities/profile';
import { useTranslation } from '@/shared/i18n';
import { AmountInput, Button, COLORS, Panel, ToggleSwitch, Typography } from '@/shared/ui';
import { RestrictionDialog } from './RestrictionDialog';
import type { Restriction } from './requestRestriction';
import { Warning } from './Warning';

const MEASURES = ['bets', 'net'] as const;
const labels = {
  bets: 'selfLimitingMeasures.maxBetsPerMonth',
  net: 'selfLimitingMeasures.maxNetPerMonth',
} as const;

const NOTHING = { bets: { isOn: false, amount: '' }, net: { isOn: false, amount: '' } };

export function SelfLimitingMeasuresTab() {
  const { t } = useTranslation('responsibleGamblingScreen');
  const currency = useCurrency();
  const [measures, setMeasures] = useState(NOTHING);
  const [restriction, setRestriction] = useState<Restriction>();
  const chosen = MEASURES.filter((name) => measures[name].isOn);
  const submit = () =>
    setRestriction({
      kind: 'selfLimiting',
      ...Object.fromEntries(chosen.map((name) => [name, measures[name].amount])),
    });

  return (
    <Panel containerStyle={styles.form}>
      {MEASURES.map((name) => {
        const { isOn, amount } = measures[name];
        const change = (next: Partial<(typeof measures)[typeof name]>) =>
          setMeasures({ ...measures, [name]: { isOn, amount, ...next } });
        const label = t(labels[name]);
        const testID = `responsibleGaming.selfLimiting.${name}`;
        return (
          <View key={name} style={styles.measure}>
            <View style={styles.row}>
              <Text style={styles.label}>{label}</Text>
              <ToggleSwitch
                value={isOn}
                onValueChange={(next) => change({ isOn: next })}
                accessibilityLabel={label}
                testID={`${testID}.toggle`}
              />
            </View>
            {isOn && (
              <AmountInput
                currency={currency}
                value={amount}
                onChangeText={(digits) => change({ amount: digits })}
                accessibilityLabel={label}
                testID={`${testID}.amount`}
              />
            )}
          </View>
        );
      })}
      <Warning text={t('selfLimitingMeasures.warningMessage')} />
      {chosen.length > 0 && (
        <Button
          title={t('selfLimitingMeasures.submit')}
          disabled={chosen.some((name) => !measures[name].amount)}
          onPress={submit}
          testID="responsibleGaming.selfLimiting.submit"
        />
      )}
      <RestrictionDialog
        restriction={restriction}
        warning={t('confirmation.warningSelfLimiting')}
        onClose={() => setRestriction(undefined)}
        onDone={() => setMeasures(NOTHING)}
      />
    </Panel>
  );
}

const styles = StyleSheet.create({
  form: { gap: 16 },
  measure: { gap: 8 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  label: { ...Typography.BodyRegular, flex: 1, color: COLORS.Text.Primary },
});
