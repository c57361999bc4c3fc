import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { StyleSheet, Text, View } from 'react-native';
import {
  type ActiveUserBonus,
  BonusStatus,
  DepositBonusInfo,
  getMinDeposit,
  useExpectsBonus,
} from '@/entities/bonus';
import { useCurrency } from '@/entities/profile';
import { type DepositStackParamList, DepositStackRoutes } from '@/navigation/routes';
import { useTranslation } from '@/shared/i18n';
import { COLORS, FailedPlaceholder, PressableOpacity, Skeleton, Typography } from '@/shared/ui';

type Props = {
  bonuses: ActiveUserBonus[];
  selectedCampaignId: string | undefined;
  onSelect: (campaignId?: string) => void;
};

/** The bonus that the deposit will bring, and the way to the others. */
export function DepositBonusSelector({ bonuses, selectedCampaignId, onSelect }: Props) {
  const navigation = useNavigation<NavigationProp<DepositStackParamList>>();
  const selected = bonuses.find(({ campaignId }) => campaignId === selectedCampaignId);
  return (
    <PressableOpacity
      onPress={() =>
        navigation.navigate(DepositStackRoutes.BonusSelection, { selectedCampaignId, onSelect, bonuses })
      }
      testID="deposit.bonusSelector"
    >
      <DepositBonusTile bonus={selected} showArrow />
    </PressableOpacity>
  );
}

type PlaceholderProps = {
  isLoading: boolean;
  /** It is not known which bonuses the player has: a deposit without them would lose one. */
  onRetry: (() => void) | undefined;
};

/** Reserves the selector's space while the bonuses load, so that nothing below moves. */
export function DepositBonusPlaceholder({ isLoading, onRetry }: PlaceholderProps) {
  const { t } = useTranslation('depositScreen');
  const isExpected = useExpectsBonus(BonusStatus.PENDING);
  const place = (
    <Skeleton height={64} borderRadius={12} backgroundColor={COLORS.PaymentForm.MethodBackground} />
  );
  if (onRetry) {
    return (
      <View style={styles.failed}>
        <Text style={styles.title}>{t('availableBonuses')}</Text>
        <FailedPlaceholder onRetry={onRetry} testID="deposit.bonuses.failed">
          {place}
        </FailedPlaceholder>
      </View>
    );
  }
  return isLoading && isExpected ? place : null;
}

type TileProps = { bonus: ActiveUserBonus | undefined; selected?: boolean; showArrow?: boolean };

/** A bonus to choose; without one, the choice of none. */
export function DepositBonusTile({ bonus, ...look }: TileProps) {
  const currency = useCurrency();
  if (!bonus) return <DepositBonusInfo noBonus {...look} />;
  return (
    <DepositBonusInfo
      bonusName={bonus.depositCardName || bonus.bonusName}
      minDeposit={getMinDeposit(bonus)}
      currency={currency}
      iconUrl={bonus.icon?.url}
      {...look}
    />
  );
}

const styles = StyleSheet.create({
  failed: { gap: 8 },
  title: { ...Typography.BodyRegular, color: COLORS.PaymentForm.Header },
});
