import { type NavigationProp, useNavigation } from '@react-navigation/native';
import {
  type ActiveUserBonus,
  BonusStatus,
  DepositBonusInfo,
  getMinDeposit,
  useExpectsBonus,
} from '@/entities/bonus';
import { useCurrency } from '@/entities/profile';
import { type DepositStackParamList, DepositStackRoutes } from '@/navigation/routes';
import { COLORS, PressableOpacity, Skeleton } from '@/shared/ui';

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

/** Keeps the selector's place while the bonuses load: what stands below does not move when it comes. */
export const DepositBonusPlaceholder = () =>
  useExpectsBonus(BonusStatus.PENDING) ? (
    <Skeleton height={64} borderRadius={12} backgroundColor={COLORS.PaymentForm.MethodBackground} />
  ) : null;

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
