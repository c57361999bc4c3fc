import { useNavigation } from '@react-navigation/native';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import {
  type ActiveUserBonus,
  BonusStatus,
  computeWagerPercentage,
  useActiveUserBonuses,
  useExpectsBonus,
} from '@/entities/bonus';
import { useAuth } from '@/entities/session';
import { MainStackRoutes, TabBarRoutes } from '@/navigation/routes';
import { useTranslation } from '@/shared/i18n';
import { ArrowRightIcon, COLORS, Panel, ProgressBar, SkeletonCard, Typography } from '@/shared/ui';

const startOf = ({ activatedAt }: ActiveUserBonus): number =>
  activatedAt ? Date.parse(activatedAt) : Number.POSITIVE_INFINITY;

/** The bonus that is wagered first: the one that has been active for longest. */
export const getCurrentBonus = (bonuses: readonly ActiveUserBonus[]): ActiveUserBonus | undefined =>
  bonuses
    .filter(({ status }) => status === BonusStatus.ACTIVE)
    .reduce<ActiveUserBonus | undefined>(
      (first, bonus) => (first && startOf(first) <= startOf(bonus) ? first : bonus),
      undefined,
    );

/** How far the player is with his current bonus; a press leads to its details. */
export function BonusWagering() {
  const { t } = useTranslation('bonusWagering');
  const navigation = useNavigation();
  const { activeBonuses, loading } = useActiveUserBonuses({ enabled: useAuth(({ isAuth }) => isAuth) });
  const isExpected = useExpectsBonus(BonusStatus.ACTIVE);
  const bonus = getCurrentBonus(activeBonuses);
  if (!bonus) return loading && isExpected ? <SkeletonCard height={64} /> : null;

  const { id, campaignId, wagerProgress } = bonus;
  const percentage = computeWagerPercentage(
    wagerProgress?.wageredAmount ?? 0,
    wagerProgress?.totalRequired ?? 0,
  );
  return (
    <Pressable
      role="button"
      onPress={() =>
        navigation.navigate(MainStackRoutes.TabBar, {
          screen: TabBarRoutes.Promo,
          params: { bonusId: campaignId ?? undefined, playerBonusId: String(id) },
        })
      }
      testID="profile.bonusWagering"
    >
      <Panel containerStyle={styles.card}>
        <View style={styles.column}>
          <View style={styles.line}>
            <Text style={styles.title}>{t('title')}:</Text>
            <Text
              style={styles.percentage}
              testID="profile.bonusWagering.percentage"
            >{`${percentage}%`}</Text>
          </View>
          <ProgressBar percents={percentage} containerStyle={styles.progress} />
        </View>
        <ArrowRightIcon width={12} height={12} color={COLORS.Icons.Primary} />
      </Panel>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  column: { flex: 1, gap: 8 },
  line: { flexDirection: 'row', justifyContent: 'space-between', gap: 16 },
  title: { ...Typography.Info, flexShrink: 1, color: COLORS.Text.Primary },
  percentage: { ...Typography.ButtonSmallSemibold, color: COLORS.Text.Primary },
  progress: { overflow: 'hidden' },
});
