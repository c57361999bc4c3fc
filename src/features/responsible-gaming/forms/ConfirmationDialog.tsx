import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useTranslation } from '@/shared/i18n';
import { Button, ButtonType, COLORS, CustomModal, openSupportChat, TextLink, Typography } from '@/shared/ui';
import { Warning } from './Warning';

type Props = {
  isVisible: boolean;
  onClose: () => void;
  onConfirm: () => void;
  warning: string;
  /** What exactly the player confirms. */
  children?: ReactNode;
  /** Why the request has failed. */
  mutationError?: string;
  /** The request is running: the dialog stays open. */
  confirmLoading?: boolean;
};

/** Every restriction is confirmed here, because none can be undone. */
export function ConfirmationDialog(props: Props) {
  const { onConfirm, warning, children, mutationError, confirmLoading = false } = props;
  const { t } = useTranslation(['responsibleGamblingScreen', 'confirmationScreen']);
  const onClose = () => {
    if (!confirmLoading) props.onClose();
  };
  const openSupport = () => {
    onClose();
    openSupportChat();
  };
  return (
    <CustomModal
      isVisible={props.isVisible}
      label={t('confirmation.title')}
      onClose={onClose}
      scrolledStyle={styles.content}
      footer={
        <>
          {/* In the footer it is visible however long the content is. */}
          {mutationError && (
            <Text role="alert" style={styles.error}>
              {`${mutationError} `}
              <TextLink
                title={t('confirmationScreen:contactSupport')}
                onPress={openSupport}
                testID="responsibleGaming.confirmation.support"
              />
            </Text>
          )}
          <View style={styles.buttons}>
            <Button
              type={ButtonType.Secondary}
              title={t('confirmation.noLabel')}
              onPress={onClose}
              disabled={confirmLoading}
              containerStyle={styles.button}
              wrapperStyle={styles.half}
              testID="responsibleGaming.confirmation.no"
            />
            <Button
              title={t('confirmation.yesLabel')}
              onPress={onConfirm}
              isGuarded
              disabled={confirmLoading}
              loading={confirmLoading}
              containerStyle={styles.button}
              wrapperStyle={styles.half}
              testID="responsibleGaming.confirmation.yes"
            />
          </View>
        </>
      }
    >
      <Text role="heading" style={styles.title}>
        {t('confirmation.title')}
      </Text>
      <Text style={styles.text}>{t('confirmation.message')}</Text>
      {children}
      <Warning text={warning} />
    </CustomModal>
  );
}

const styles = StyleSheet.create({
  content: { gap: 12, padding: 16, paddingBottom: 0 },
  title: { ...Typography.Headline2Bold, color: COLORS.Text.Primary },
  text: { ...Typography.BodyRegular, color: COLORS.Text.Primary },
  error: { ...Typography.BodyRegular, color: COLORS.Text.Error },
  buttons: { flexDirection: 'row', gap: 8 },
  half: { flex: 1 },
  button: { height: 48 },
});
