import { Image, type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { isDraxaBrand } from '@/shared/config';
import { useTranslation } from '@/shared/i18n';
import { Button, ButtonType, COLORS, Typography } from '@/shared/ui';
import { emptyPaymentMethodPicture } from '@/shared/ui/images';
import { DraxaSiteMaintenance } from './DraxaSiteMaintenance';

export const MaintenanceType = { DEPOSIT: 'DEPOSIT', WITHDRAWAL: 'WITHDRAWAL', SITE: 'SITE' } as const;
export type MaintenanceType = (typeof MaintenanceType)[keyof typeof MaintenanceType];

const TEXTS = {
  DEPOSIT: { header: 'depositHeader', content: 'content' },
  WITHDRAWAL: { header: 'withdrawalHeader', content: 'content' },
  SITE: { header: 'siteHeader', content: 'siteContent' },
} as const;

type Props = {
  type: MaintenanceType;
  container?: StyleProp<ViewStyle>;
  /** Asks the server again; without it there is no button. */
  onRetry?: () => void;
  retryLoading?: boolean;
};

/** Tells that deposits, withdrawals or the whole application are out of service. */
export function MaintenanceScreen({ type, container, onRetry, retryLoading = false }: Props) {
  const { t } = useTranslation('unavailablePaymentMethods');
  const isSite = type === MaintenanceType.SITE;

  return (
    <>
      {isSite && isDraxaBrand() ? (
        <DraxaSiteMaintenance container={container} />
      ) : (
        <View style={[styles.notice, isSite && styles.site, container]} testID="maintenance.notice">
          <Image source={emptyPaymentMethodPicture} />
          <Text style={styles.header}>{t(TEXTS[type].header)}</Text>
          <Text style={styles.content}>{t(TEXTS[type].content)}</Text>
        </View>
      )}
      {onRetry && (
        <View style={styles.footer}>
          <Button
            type={ButtonType.Main}
            title={t('retryButton')}
            onPress={onRetry}
            disabled={retryLoading}
            loading={retryLoading}
            testID="maintenance.retry"
          />
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  notice: {
    alignItems: 'center',
    gap: 16,
    paddingHorizontal: 16,
    paddingVertical: 24,
    backgroundColor: COLORS.Background.Black,
  },
  site: { flex: 1, justifyContent: 'center' },
  header: { ...Typography.Headline1Bold, color: COLORS.Text.Primary, textAlign: 'center' },
  content: { ...Typography.BodyRegular, color: COLORS.Text.Primary, textAlign: 'center' },
  footer: { padding: 16 },
});
