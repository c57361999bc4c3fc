import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useTranslation } from '@/shared/i18n';
import { Button, COLORS } from '@/shared/ui';
import type { WheelBand, WheelState } from '../model';
import { WHEEL_COLORS, WHEEL_FONT } from '../style/theme';
import { WheelText } from '../style/WheelText';
import type { WheelModalScreen } from '../useWheelModal';
import { WheelBoard } from './WheelBoard';
import { WheelResults } from './WheelResults';
import { WheelRules } from './WheelRules';

type Props = {
  screen: WheelModalScreen;
  wheels: readonly WheelBand[];
  activeWheel: WheelBand | undefined;
  eligibleWheelId: string | null;
  state: WheelState | null;
  loading: boolean;
  failed: boolean;
  onRetry: () => void;
  onOpenDeposit: () => void;
};

/** A loaded wheel stays during later loads, also failed ones. */
export function WheelModalContent({ screen, activeWheel, loading, failed, onRetry, ...board }: Props) {
  const { t } = useTranslation('wheel');
  if (activeWheel) {
    if (screen === 'rules' && activeWheel.rules) return <WheelRules rules={activeWheel.rules} />;
    return screen === 'results' ? <WheelResults /> : <WheelBoard activeWheel={activeWheel} {...board} />;
  }
  if (loading) return <ActivityIndicator size="large" color={WHEEL_COLORS.brand} style={styles.message} />;
  return (
    <View style={styles.message}>
      <WheelText style={styles.text}>{t(failed ? 'loadError' : 'unavailable')}</WheelText>
      {failed && <Button title={t('retry')} onPress={onRetry} testID="wheel-retry-button" />}
    </View>
  );
}

const styles = StyleSheet.create({
  message: { gap: 24, minHeight: 240, justifyContent: 'center', padding: 24 },
  text: {
    fontFamily: WHEEL_FONT.regular,
    fontSize: 16,
    lineHeight: 22,
    textAlign: 'center',
    color: COLORS.Text.Primary,
  },
});
