import { StyleSheet, Text, View } from 'react-native';
import { OtpDeliveryMethod } from '@/shared/api/federated';
import { useTranslation } from '@/shared/i18n';
import { timeFormatter, useTimer } from '@/shared/lib/useTimer';
import { usePressLock } from '@/shared/submission';
import { COLORS, Typography } from '@/shared/ui';

/** Sends a new code; resolves with false when that failed and the player has been told. */
type SendCode = () => Promise<unknown>;

/** The channel over which codes are sent, and how to send one over the other channel. */
export type OtpDelivery = {
  deliveryMethod: OtpDeliveryMethod;
  onSwitch: (method: OtpDeliveryMethod) => ReturnType<SendCode>;
};

type Props = {
  /** Length of the countdown in seconds. */
  initialTime: number;
  /** Whether the countdown is running: state of the parent, which the timer updates. */
  isActive: boolean;
  setIsActive: (isActive: boolean) => void;
  onPress: SendCode;
  otpDelivery?: OtpDelivery;
  testID?: string;
};

/** "Resend code in 2:59", and the change between SMS and WhatsApp. Only a code that is on its way starts a countdown. */
export function Timer({ initialTime, isActive, setIsActive, onPress, otpDelivery, testID }: Props) {
  const { t } = useTranslation('confirmationScreen');
  const { counter, resetTimer } = useTimer(initialTime, 1000, () => setIsActive(false));
  const { isRunning, run } = usePressLock();

  const send = (job: SendCode) =>
    run(async () => {
      if ((await job()) === false) return;
      resetTimer();
      setIsActive(true);
    });

  const isMessenger = otpDelivery?.deliveryMethod === OtpDeliveryMethod.Messenger;
  // Back to SMS at any time; to WhatsApp only once the code has run out.
  const canSwitch = !isRunning && (isMessenger || !isActive);
  const other = isMessenger ? OtpDeliveryMethod.Sms : OtpDeliveryMethod.Messenger;

  return (
    <View style={styles.column}>
      <Text style={styles.line} testID={testID}>
        <Link
          title={t('content.resendCodeText')}
          onPress={isActive || isRunning ? undefined : () => send(onPress)}
          testID={testID && `${testID}.resend.link`}
        />
        {isActive && ` ${t('content.preposition')} ${timeFormatter(counter)}`}
      </Text>
      {otpDelivery && (
        <Text style={styles.line}>
          <Link
            title={t(isMessenger ? 'otpDelivery.sendViaSms' : 'otpDelivery.sendViaWhatsApp')}
            onPress={canSwitch ? () => send(() => otpDelivery.onSwitch(other)) : undefined}
            testID={testID && `${testID}.delivery-switch.link`}
          />
        </Text>
      )}
    </View>
  );
}

type LinkProps = { title: string; onPress: (() => void) | undefined; testID: string | undefined };

/** Disabled without `onPress`. */
const Link = ({ title, onPress, testID }: LinkProps) => (
  <Text
    role="button"
    aria-disabled={!onPress}
    onPress={onPress}
    style={[styles.link, onPress && styles.enabled]}
    testID={testID}
  >
    {title}
  </Text>
);

const styles = StyleSheet.create({
  column: { gap: 12 },
  line: { ...Typography.BodyRegular, color: COLORS.Text.Info },
  link: { color: COLORS.Text.Disable, textDecorationLine: 'underline' },
  enabled: { color: COLORS.Text.Brand },
});
