import { type RouteProp, useRoute } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import { type DepositStackParamList, type DepositStackRoutes, useGoBack } from '@/navigation/routes';
import { useTranslation } from '@/shared/i18n';
import { PressableOpacity, Screen } from '@/shared/ui';
import { DepositBonusTile } from './DepositBonusSelector';

type Route = RouteProp<DepositStackParamList, typeof DepositStackRoutes.BonusSelection>;

/** Every bonus that suits the chosen payment method, and the choice of none. */
export function BonusSelectionScreen() {
  const { t } = useTranslation('depositScreen');
  const { bonuses, selectedCampaignId, onSelect } = useRoute<Route>().params;
  const goBack = useGoBack();

  return (
    <Screen header={{ title: t('availableBonuses') }} contentStyle={styles.list} testID="bonusSelection">
      {[...bonuses, undefined].map((bonus) => {
        const campaignId = bonus?.campaignId ?? undefined;
        const selected = campaignId === selectedCampaignId;
        return (
          <PressableOpacity
            key={bonus?.id ?? 'none'}
            accessibilityState={{ selected }}
            onPress={() => {
              onSelect(campaignId);
              goBack();
            }}
            testID={`bonusSelection.${campaignId ?? 'none'}`}
          >
            <DepositBonusTile bonus={bonus} selected={selected} />
          </PressableOpacity>
        );
      })}
    </Screen>
  );
}

const styles = StyleSheet.create({ list: { gap: 8 } });
