import { Image, StyleSheet, Text, View } from 'react-native';
import { useTranslation } from '@/shared/i18n';
import { formatMoney } from '@/shared/lib/money';
import { ArrowRightIcon, COLORS, Gradient, HtmlContent, ServerPicture, Typography } from '@/shared/ui';
import { giftPicture } from '@/shared/ui/images';

type Props = {
  selected?: boolean;
  showArrow?: boolean;
} & (
  | { noBonus: true }
  | {
      noBonus?: false;
      /** Plain text or markup, as the server has it. */
      bonusName: string | null | undefined;
      /** Major units. */
      minDeposit: number;
      currency: string;
      iconUrl?: string | null;
    }
);

const { Gradient: gradients, PaymentForm } = COLORS;
const LOOKS = {
  selected: {
    fill: gradients.BonusSelectorSelected,
    border: PaymentForm.BonusBorderSelected,
    title: PaymentForm.BonusTitleSelected,
    secondary: PaymentForm.BonusSecondarySelected,
  },
  normal: {
    fill: gradients.BonusSelector,
    border: PaymentForm.BonusBorder,
    title: PaymentForm.BonusTitle,
    secondary: PaymentForm.BonusSecondary,
  },
};

const NAME_TAGS = { p: {}, li: {} };

/** A bonus for a deposit, or the choice of none. The parent makes it a button. */
export function DepositBonusInfo({ selected = true, showArrow = false, ...choice }: Props) {
  const { t } = useTranslation('depositScreen');
  const look = selected ? LOOKS.selected : LOOKS.normal;
  const name = { ...Typography.Info, fontWeight: '700', color: look.title } as const;
  return (
    <Gradient {...look.fill} style={[styles.tile, { borderColor: look.border }]} testID="depositBonus">
      {choice.noBonus ? (
        <Text style={[styles.texts, name]}>{t('withoutBonus')}</Text>
      ) : (
        <>
          {choice.iconUrl ? (
            <ServerPicture uri={choice.iconUrl} width={46} style={styles.icon} />
          ) : (
            <Image aria-hidden source={giftPicture} style={styles.icon} />
          )}
          <View style={styles.texts}>
            <Text style={[styles.minDeposit, { color: look.secondary }]}>
              {/* Rounded up, so that a player who pays the amount shown gets the bonus. */}
              {`${t('bonusMinDeposit')}: ${formatMoney(Math.ceil(choice.minDeposit), choice.currency, { fractionDigits: 0 })}`}
            </Text>
            <HtmlContent
              html={choice.bonusName ?? ''}
              baseStyle={name}
              tagsStyles={NAME_TAGS}
              withLinks={false}
            />
          </View>
        </>
      )}
      {showArrow && <ArrowRightIcon width={12} height={12} color={PaymentForm.BonusArrow} />}
    </Gradient>
  );
}

const styles = StyleSheet.create({
  tile: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 48,
    paddingVertical: 8,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 12,
    overflow: 'hidden',
  },
  icon: { width: 46, height: 46, borderRadius: 8 },
  texts: { flex: 1, minWidth: 0, gap: 2 },
  minDeposit: Typography.Info,
});
