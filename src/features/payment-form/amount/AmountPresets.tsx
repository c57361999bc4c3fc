import { useState } from 'react';
import { useWatch } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';
import { Button, ButtonType, COLORS, TextWidth, Typography } from '@/shared/ui';
import type { PaymentFormState } from '../state/usePaymentForm';
import { formatWhole } from './limits';

type Props = {
  control: PaymentFormState['control'];
  /** Whole amounts; the first three are shown. */
  presets: readonly string[];
  currency: string;
  onPress: (amount: number) => void;
};

const PADDING = 4;

/** Amounts to choose with one press, side by side as long as their texts are whole. */
export function AmountPresets({ control, presets, currency, onPress }: Props) {
  const amount = useWatch({ control, name: 'amount' });
  const [widths, setWidths] = useState<Readonly<Record<string, number>>>({});
  const amounts = [...new Set(presets.slice(0, 3))];
  const titles = amounts.map((preset) => formatWhole(Number(preset), currency));
  const minWidth = Math.max(0, ...titles.map((title) => widths[title] ?? 0)) + 2 * PADDING + 4;

  if (amounts.length === 0) return null;
  return (
    <View style={styles.row}>
      {amounts.map((preset, index) => {
        const isChosen = amount === preset;
        const title = titles[index] ?? '';
        return (
          <View key={preset} style={[styles.cell, { minWidth }]}>
            <TextWidth
              text={title}
              style={Typography.ButtonSmallRegular}
              onWidth={(width) => setWidths((known) => ({ ...known, [title]: width }))}
            />
            <Button
              type={ButtonType.Secondary}
              title={title}
              onPress={() => onPress(Number(preset))}
              containerStyle={[styles.button, isChosen && styles.chosen]}
              textStyle={isChosen ? styles.chosenText : styles.text}
              pressedContainerStyle={styles.chosen}
              pressedTextStyle={styles.chosenText}
              testID={`payment.preset.${preset}`}
            />
          </View>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  cell: { flexGrow: 1, flexShrink: 1, flexBasis: 0 },
  button: {
    paddingHorizontal: PADDING,
    borderColor: COLORS.PaymentForm.PresetsBorder,
    backgroundColor: COLORS.PaymentForm.PresetsButtonContainer,
  },
  chosen: {
    borderColor: COLORS.PaymentForm.PresetsPressedBorder,
    backgroundColor: COLORS.PaymentForm.PresetsPressedContainer,
  },
  text: { color: COLORS.PaymentForm.PresetsText },
  chosenText: { color: COLORS.PaymentForm.PresetsTextSelected },
});
