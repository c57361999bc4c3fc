import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useCurrency, useProfile } from '@/entities/profile';
import { useTranslation } from '@/shared/i18n';
import { formatMoneyShort } from '@/shared/lib/money';
import { COLORS, Typography } from '@/shared/ui';

type Props = {
  inGameBalance: boolean;
  /** How far its letters may grow with the system's: as far as the buttons beside it. */
  maxScale: number;
};

/** The player's whole balance, or the text "In game". */
export function Balance({ inGameBalance, maxScale }: Props) {
  const { t } = useTranslation('balance');
  const currency = useCurrency();
  const balance = useProfile(({ profile }) => profile?.balance);
  if (inGameBalance) return <FittingText texts={[t('inGame')]} maxScale={maxScale} />;
  if (typeof balance?.amount !== 'number') {
    return (
      <View testID="header.balance.container">
        <View style={styles.placeholder} testID="header.balance.placeholder" />
      </View>
    );
  }
  const total = balance.amount + (balance.bonusAmount ?? 0);
  // For a small amount all forms are the same.
  const texts = new Set([
    formatMoneyShort(total, currency),
    formatMoneyShort(total, currency, { withThousands: true }),
  ]);
  return <FittingText texts={[...texts]} maxScale={maxScale} />;
}

/** Shows the first text that fits, never a part of one: a part of an amount is another amount. */
function FittingText(props: { texts: string[]; maxScale: number }) {
  const texts = [...new Set(props.texts)];
  const [room, setRoom] = useState<number>();
  const [widths, setWidths] = useState<Readonly<Record<string, number>>>({});
  const isMeasured = room !== undefined && texts.every((text) => text in widths);
  const shown = isMeasured ? texts.find((text) => (widths[text] ?? 0) <= room + 0.5) : texts[0];
  const [longest = ''] = texts;
  const wanted = widths[longest];
  return (
    <View
      onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout.width)}
      // A browser may round the measured width down.
      style={[styles.container, { width: wanted && wanted + 1 }]}
      testID="header.balance.container"
    >
      <View aria-hidden style={styles.measure}>
        {texts.map((text) => (
          <Text
            key={text}
            maxFontSizeMultiplier={props.maxScale}
            onLayout={({ nativeEvent }) => {
              const width = Math.ceil(nativeEvent.layout.width);
              setWidths((known) => (known[text] === width ? known : { ...known, [text]: width }));
            }}
            style={styles.value}
          >
            {text}
          </Text>
        ))}
      </View>
      <Text
        accessibilityLabel={longest}
        maxFontSizeMultiplier={props.maxScale}
        numberOfLines={1}
        style={styles.value}
        testID="header.balance.value"
      >
        {shown}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  container: { flexShrink: 1, overflow: 'hidden' },
  // Wider than any text, so that none wraps or is cut while it is measured.
  measure: { position: 'absolute', width: 1_000, alignItems: 'flex-start', opacity: 0 },
  placeholder: { width: 56, height: 12, borderRadius: 4, backgroundColor: COLORS.Background.BG_light },
  value: { ...Typography.ButtonSmallRegular, color: COLORS.Text.Primary },
});
