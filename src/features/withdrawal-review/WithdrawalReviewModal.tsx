import { StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { useCurrency } from '@/entities/profile';
import { useTranslation } from '@/shared/i18n';
import { formatMoney } from '@/shared/lib/money';
import { Button, ButtonType, COLORS, Overlay, Typography, WalletStrokeIcon } from '@/shared/ui';

type Props = {
  isVisible: boolean;
  count: number;
  totalAmount: number;
  currency: string | null;
  /** Distance from the top of the screen. */
  topOffset: number;
  onClose: () => void;
  onContinue: () => void;
};

/** Opens below the header: how much can still be cancelled, and a link there. */
export function WithdrawalReviewModal({
  isVisible,
  count,
  totalAmount,
  currency,
  topOffset,
  onClose,
  onContinue,
}: Props) {
  const { t } = useTranslation('withdrawalPopUp');
  const playerCurrency = useCurrency();
  const width = Math.min(288, useWindowDimensions().width - 32);
  const form = count === 1 ? 'one' : 'many';
  const title = t(`title.${form}`, { count });
  return (
    <Overlay
      isVisible={isVisible}
      label={title}
      onClose={onClose}
      isDimmed={false}
      backdropID="withdrawalReview.backdrop"
    >
      <View style={[styles.positioner, { top: topOffset, width }]} testID="withdrawalReview.positioner">
        <View style={styles.pointer} />
        <View accessibilityViewIsModal style={styles.card} testID="withdrawalReview.modal">
          <View style={styles.summary}>
            <View style={styles.tile}>
              <WalletStrokeIcon width={28} height={28} color={COLORS.Icons.Brand} />
            </View>
            <View style={styles.texts}>
              <Text style={styles.label} testID="withdrawalReview.title">
                {title}
              </Text>
              <View style={styles.total}>
                <Text style={styles.label}>{t('totalAmount')}</Text>
                <Text style={styles.amount} testID="withdrawalReview.amount">
                  {formatMoney(totalAmount, currency ?? playerCurrency)}
                </Text>
              </View>
            </View>
          </View>
          <View style={styles.divider} />
          <Text style={styles.description} testID="withdrawalReview.description">
            {t(`description.${form}`)}
          </Text>
          <Button
            type={ButtonType.Main}
            title={t('button')}
            onPress={onContinue}
            testID="withdrawalReview.continue"
          />
        </View>
      </View>
    </Overlay>
  );
}

const styles = StyleSheet.create({
  positioner: { position: 'absolute', right: 16, alignItems: 'flex-end', pointerEvents: 'box-none' },
  pointer: {
    marginRight: 52,
    borderRightWidth: 4,
    borderBottomWidth: 4,
    borderLeftWidth: 4,
    borderRightColor: COLORS.Transparent,
    borderBottomColor: COLORS.Background.Body,
    borderLeftColor: COLORS.Transparent,
  },
  card: {
    width: '100%',
    gap: 12,
    padding: 12,
    borderRadius: 8,
    backgroundColor: COLORS.Background.Body,
    boxShadow: `0 4px 16px ${COLORS.Opacity.Black[70]}`,
  },
  summary: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  tile: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 10,
    backgroundColor: COLORS.Opacity.White[10],
  },
  texts: { flex: 1, gap: 2 },
  total: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 4 },
  label: { ...Typography.Info, color: COLORS.Text.Info },
  amount: { ...Typography.ButtonSmallSemibold, color: COLORS.Text.Primary },
  divider: { height: 1, backgroundColor: COLORS.Divider.Standard },
  description: { ...Typography.Info, color: COLORS.Text.Info },
});
