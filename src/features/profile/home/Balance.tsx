import { type NavigationProp, useFocusEffect, useNavigation } from '@react-navigation/native';
import { type ReactNode, useCallback, useState } from 'react';
import { ActivityIndicator, Pressable, StyleSheet, Text, View } from 'react-native';
import { type Profile, useCurrency } from '@/entities/profile';
import { type ProfileStackParamList, ProfileStackRoutes } from '@/navigation/routes';
import { useTranslation } from '@/shared/i18n';
import { formatMoney } from '@/shared/lib/money';
import { ArrowUpIcon, COLORS, Collapsible, Panel, TextLink, Typography, useRowWrap } from '@/shared/ui';
import type { WithdrawalsTotal } from './useGetWithdrawalsTotal';

type Props = { balance: Profile['balance']; withdrawals: WithdrawalsTotal };

/** The player's whole balance. A press shows its parts until he leaves the screen. */
export function Balance({ balance, withdrawals }: Props) {
  const { t } = useTranslation('balance');
  const navigation = useNavigation<NavigationProp<ProfileStackParamList>>();
  const currency = useCurrency();
  const [collapsed, setCollapsed] = useState(true);
  useFocusEffect(useCallback(() => () => setCollapsed(true), []));

  const real = balance?.amount ?? undefined;
  const bonus = balance?.bonusAmount ?? 0;
  const isKnown = real !== undefined;
  return (
    <Panel padding={0}>
      <Pressable
        role="button"
        aria-expanded={!collapsed}
        onPress={() => setCollapsed(!collapsed)}
        style={styles.header}
        testID="profile.balance.expand.button"
      >
        <Text style={styles.title}>
          {t('balance')}:{' '}
          <BalanceLine
            price={isKnown ? real + bonus : undefined}
            {...{ currency }}
            testID="profile.balance.total"
          />
        </Text>
        <ArrowUpIcon width={12} height={12} color={COLORS.Icons.Primary} style={collapsed && styles.down} />
      </Pressable>
      <Collapsible collapsed={collapsed}>
        <View style={styles.lines}>
          <Line label={`${t('realBalance')}:`}>
            <BalanceLine price={real} {...{ currency }} testID="profile.balance.real" />
          </Line>
          <Line label={`${t('bonusBalance')}:`}>
            <BalanceLine
              price={isKnown ? bonus : undefined}
              {...{ currency }}
              testID="profile.balance.bonus"
            />
          </Line>
          <Line
            label={
              <Text>
                {t('inTheWithdrawalLeft')}{' '}
                <TextLink
                  title={t('inTheWithdrawalMiddle')}
                  onPress={() => navigation.navigate(ProfileStackRoutes.Withdrawal)}
                />{' '}
                {t('inTheWithdrawalRight')}:
              </Text>
            }
          >
            <BalanceLine
              price={withdrawals.total}
              loading={withdrawals.loading && withdrawals.total === undefined}
              {...{ currency }}
              testID="profile.balance.withdrawals"
            />
          </Line>
          <Line label={`${t('availableForWithdrawal')}:`}>
            <BalanceLine
              price={isKnown ? Math.max(0, real - (balance?.lockedAmount ?? 0)) : undefined}
              {...{ currency }}
              testID="profile.balance.available"
            />
          </Line>
        </View>
      </Collapsible>
    </Panel>
  );
}

const Line = ({ label, children }: { label: ReactNode; children: ReactNode }) => (
  <View style={[styles.line, useRowWrap()]}>
    <Text style={styles.label}>{label}</Text>
    {children}
  </View>
);

type BalanceLineProps = { price: number | undefined; currency: string; loading?: boolean; testID: string };

/** An amount, or a dash for an unknown one. */
const BalanceLine = ({ price, currency, loading = false, testID }: BalanceLineProps) =>
  loading ? (
    <ActivityIndicator size="small" color={COLORS.Icons.Brand} />
  ) : (
    <Text style={styles.amount} testID={testID}>
      {price === undefined ? '—' : formatMoney(price, currency)}
    </Text>
  );

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 16 },
  title: { ...Typography.ButtonSemibold, flex: 1, color: COLORS.Text.Primary },
  down: { transform: [{ rotate: '180deg' }] },
  lines: { gap: 12, paddingHorizontal: 16, paddingBottom: 16 },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', columnGap: 16 },
  label: { ...Typography.Info, flexShrink: 1, color: COLORS.Text.Info },
  amount: { ...Typography.ButtonSemibold, color: COLORS.Text.Primary },
});
