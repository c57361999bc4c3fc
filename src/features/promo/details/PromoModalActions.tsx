import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { BonusStatus, BonusType, type PromoPageItem } from '@/entities/bonus';
import { useAuth } from '@/entities/session';
import { AuthStackRoutes, DepositStackRoutes, MainStackRoutes, TabBarRoutes } from '@/navigation/routes';
import { getDeeplinkScheme } from '@/shared/config';
import { useTranslation } from '@/shared/i18n';
import { normalizeAppLink } from '@/shared/lib/urls';
import { Button, ButtonType, followLink } from '@/shared/ui';
import { CancelConfirmation } from './CancelConfirmation';
import { PromoManualButton } from './PromoManualButton';
import { useBonusChange } from './useBonusChange';

type Props = {
  card: PromoPageItem;
  /** Which bonus the deposit is meant for. */
  campaignId: string | undefined;
  closeModal: () => void;
  reveal: (view: View | null) => void;
};

const CANCELLABLE: ReadonlySet<PromoPageItem['status']> = new Set([
  BonusStatus.ACTIVE,
  BonusStatus.PENDING,
  BonusStatus.ACTIVE_FS,
]);

/** The actions that the bonus allows now. */
export function PromoModalActions({ card, campaignId, closeModal, reveal }: Props) {
  const { t } = useTranslation('promo');
  const navigation = useNavigation();
  const isAuth = useAuth((state) => state.isAuth);
  const { isRunning, apply, cancel } = useBonusChange(card);
  const [isConfirming, setConfirming] = useState(false);

  const { status, type } = card;
  const isManual = type === BonusType.MANUAL;
  const rules = card.appDeeplinkRulesUrl || card.rulesUrl;
  const bonusLink = card.buttonLabel && (card.mobileHref || card.href);
  const acceptTitle = card.availableButtonName || t('actions.defaultBonusButton');

  const leaveFor = (navigate: () => void) => {
    closeModal();
    navigate();
  };
  const openLink = (link: string) => () => {
    // The application's own screens would open behind the dialog.
    if (normalizeAppLink(link).startsWith(`${getDeeplinkScheme()}://`)) closeModal();
    followLink(link);
  };
  const openRegistration = () =>
    navigation.navigate(MainStackRoutes.Auth, { screen: AuthStackRoutes.Registration });
  const openDeposit = () =>
    navigation.navigate(MainStackRoutes.Deposit, {
      screen: DepositStackRoutes.Deposit,
      params: { campaignId },
    });
  const openHome = () =>
    navigation.navigate(MainStackRoutes.TabBar, {
      screen: TabBarRoutes.Home,
      params: { scrollToTopId: Date.now() },
    });

  return (
    <View style={styles.actions}>
      {(card.rulesUrl || (CANCELLABLE.has(status) && !isManual)) && (
        <View style={styles.links}>
          {card.rulesUrl ? (
            <Button
              type={ButtonType.Link}
              title={t('actions.rules')}
              onPress={openLink(rules)}
              testID="promoModal.rules"
            />
          ) : (
            <View />
          )}
          {CANCELLABLE.has(status) && !isManual && (
            <Button
              type={ButtonType.Link}
              underlineStyle="dashed"
              title={t('cancelBonus')}
              disabled={isConfirming || isRunning}
              onPress={() => setConfirming(true)}
              testID="promoModal.cancel"
            />
          )}
        </View>
      )}
      {!isAuth && type === BonusType.WELCOME && (
        <Button title={acceptTitle} onPress={() => leaveFor(openRegistration)} testID="promoModal.register" />
      )}
      {card.bonusType === 'USER' && status === BonusStatus.AVAILABLE && (
        <Button
          title={acceptTitle}
          loading={isRunning}
          disabled={isRunning}
          onPress={apply}
          testID="promoModal.apply"
        />
      )}
      {status === BonusStatus.PENDING && (
        <Button
          title={t('actions.deposit')}
          disabled={isConfirming}
          onPress={() => leaveFor(openDeposit)}
          testID="promoModal.deposit"
        />
      )}
      {card.bonusType === 'PROMO' && isManual && (
        <PromoManualButton card={card} closeModal={closeModal} openRegistration={openRegistration} />
      )}
      {status === BonusStatus.ACTIVE &&
        (bonusLink ? (
          <Button
            title={card.buttonLabel}
            disabled={isConfirming}
            onPress={openLink(bonusLink)}
            testID="promoModal.open"
          />
        ) : (
          <Button
            title={t('actions.play')}
            disabled={isConfirming}
            onPress={() => leaveFor(openHome)}
            testID="promoModal.play"
          />
        ))}
      {isConfirming && (
        <CancelConfirmation
          isCancelling={isRunning}
          onConfirm={cancel}
          onClose={() => setConfirming(false)}
          reveal={reveal}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  actions: { gap: 12 },
  links: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 16 },
});
