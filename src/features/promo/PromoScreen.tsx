import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { SectionList, StyleSheet, Text } from 'react-native';
import {
  getPromoItemKey,
  LoadingPromoSkeleton,
  PromoCard,
  type PromoItem,
  reloadPromoPageBonuses,
  useAwaitingFreespinsPolling,
  useBonusesV2,
} from '@/entities/bonus';
import { useProfile } from '@/entities/profile';
import { useAuth } from '@/entities/session';
import { sendAppMetricaPromoOpenEvent } from '@/shared/analytics';
import { useTranslation } from '@/shared/i18n';
import { useOnReturn } from '@/shared/lib/useOnReturn';
import { COLORS, RefreshControl, Screen, Typography, useRefresh } from '@/shared/ui';
import { PromoModal } from './details/PromoModal';
import { usePromoDetails } from './details/usePromoDetails';
import { NoPromo } from './NoPromo';
import { usePromoLink } from './usePromoLink';

/** The Promo tab: the casino's offers and the player's own bonuses, those first that he can still use. */
export function PromoScreen() {
  const { t } = useTranslation('promo');
  const bonuses = useBonusesV2();
  const { combinedBonuses, activeUserBonuses, endedUserBonuses, isLoaded, refetch } = bonuses;
  const details = usePromoDetails(activeUserBonuses);

  usePromoLink({ items: isLoaded ? combinedBonuses : undefined, refetch, open: details.show });
  useAwaitingFreespinsPolling({ bonuses: activeUserBonuses, reload: reloadPromoPageBonuses });
  useFocusEffect(useCallback(() => sendAppMetricaPromoOpenEvent(), []));

  const reloadQuietly = () => void reloadPromoPageBonuses().catch(() => {});
  // Games, deposits and the wheel may have changed them meanwhile.
  useOnReturn(reloadQuietly);
  const refresh = useRefresh(async () => {
    if (useAuth.getState().isAuth) void useProfile.getState().loadProfile();
    await refetch();
  });

  const sections = [
    { title: t('defaultTitle'), data: combinedBonuses, ended: false },
    { title: t('endedTitle'), data: endedUserBonuses, ended: true },
  ].filter(({ data }) => data.length > 0);

  return (
    <Screen
      scrolls={false}
      load={{ ...bonuses, data: isLoaded ? sections : undefined }}
      placeholder={
        <>
          <Text role="heading" style={[styles.title, styles.waiting]}>
            {t('defaultTitle')}
          </Text>
          <LoadingPromoSkeleton />
        </>
      }
      testID="promo-screen"
    >
      {() => (
        <>
          <SectionList<PromoItem, (typeof sections)[number]>
            sections={sections}
            keyExtractor={getPromoItemKey}
            stickySectionHeadersEnabled={false}
            renderSectionHeader={({ section: { title } }) => (
              <Text role="heading" style={styles.title}>
                {title}
              </Text>
            )}
            renderItem={({ item, section: { ended } }) => (
              <PromoCard item={item} ended={ended} onExpire={reloadQuietly} onOpenDetails={details.open} />
            )}
            ListEmptyComponent={NoPromo}
            refreshControl={<RefreshControl {...refresh} />}
            contentContainerStyle={styles.list}
            testID="promo-screen.list"
          />
          <PromoModal item={details.item} closeHandler={details.close} />
        </>
      )}
    </Screen>
  );
}

const styles = StyleSheet.create({
  list: { gap: 16, padding: 16 },
  title: { ...Typography.Headline1Bold, color: COLORS.Text.Primary },
  waiting: { marginTop: 16, marginHorizontal: 16 },
});
