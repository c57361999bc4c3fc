import { useRef } from 'react';
import { type UseFormReturn, useFormState } from 'react-hook-form';
import { StyleSheet, Text, type TextInput, View } from 'react-native';
import { useAppConfig } from '@/entities/app-config';
import { Timer, useDestination } from '@/entities/confirmation';
import {
  sendFirebaseRecoveryOtpFieldClickEvent,
  sendFirebaseRecoveryPasswordFieldClickEvent,
  sendFirebaseRecoveryRepeatPasswordFieldClickEvent,
  sendFirebaseRecoverySubmitEvent,
  sendFirebaseRecoveryVerifySmsClickEvent,
} from '@/shared/analytics';
import { useTranslation } from '@/shared/i18n';
import type { ContactFieldMode } from '@/shared/lib/contact';
import { useFieldEdits } from '@/shared/submission';
import { Button, ButtonType, COLORS, PasswordInput, Typography, VerificationCodeInput } from '@/shared/ui';
import type { Contact } from '../contact';
import type { PasswordRecovery, RecoveryForm } from './usePasswordRecovery';

const CODE_LENGTH = 4;

type Props = {
  form: UseFormReturn<RecoveryForm>;
  recovery: PasswordRecovery;
  /** Whom the code was sent to. */
  recipient: Contact;
  mode: ContactFieldMode;
  onCancel: () => void;
};

/** The code that the player has received, and the password that he wants from now on. */
export function CreationNewPassword({ form, recovery, recipient, mode, onCancel }: Props) {
  const { t } = useTranslation(['authScreen', 'personalArea']);
  const { control, getValues, trigger } = form;
  const { isValid } = useFormState({ control });
  const passwordPolicy = useAppConfig().config?.authConfiguration?.passwordPolicy;
  const destination = useDestination(recipient.source);
  const repeatField = useRef<TextInput>(null);
  const wasCodeFocused = useRef(false);
  const { code, isLoading } = recovery;
  const isDisabled = !isValid || code.length !== CODE_LENGTH || recovery.hasSubmitError || isLoading;

  // The repeated password may no longer match.
  useFieldEdits(form, ['newPassword'], () => {
    if (getValues('repeatPassword')) void trigger('repeatPassword');
  });

  const submit = () => {
    if (isDisabled) return;
    sendFirebaseRecoverySubmitEvent();
    if (mode === 'phone') sendFirebaseRecoveryVerifySmsClickEvent();
    void recovery.submitNewPassword();
  };

  return (
    <>
      <Text style={styles.text}>
        {t('passwordRecovery.sendCode')}
        {'\n'}
        {destination}
      </Text>
      <VerificationCodeInput
        code={code}
        setCode={recovery.setCode}
        countInputs={CODE_LENGTH}
        onFocus={() => {
          if (!wasCodeFocused.current) sendFirebaseRecoveryOtpFieldClickEvent();
          wasCodeFocused.current = true;
        }}
        testID="auth.recovery.code"
      />
      <Timer
        initialTime={180}
        isActive={recovery.isActive}
        setIsActive={recovery.setIsActive}
        onPress={recovery.sendConfirmCodeHandler}
        otpDelivery={recovery.otpDelivery}
        testID="auth.recovery.timer"
      />
      <Text role="heading" style={styles.heading}>
        {t('passwordRecovery.createNewPassword')}
      </Text>
      <View style={styles.fields}>
        <PasswordInput
          control={control}
          name="newPassword"
          placeholder={t('personalArea:setPassword.newPassword')}
          showClearBtn
          passwordPolicy={passwordPolicy}
          returnKeyType="next"
          submitBehavior="submit"
          onSubmitEditing={() => repeatField.current?.focus()}
          onFocus={sendFirebaseRecoveryPasswordFieldClickEvent}
          testID="auth.recovery.newPassword.input"
        />
        <PasswordInput
          ref={repeatField}
          control={control}
          name="repeatPassword"
          placeholder={t('personalArea:setPassword.repeatNewPassword')}
          watch={getValues}
          confirmPassword
          showClearBtn
          showTooltip={false}
          passwordPolicy={passwordPolicy}
          returnKeyType="go"
          onSubmitEditing={submit}
          onFocus={sendFirebaseRecoveryRepeatPasswordFieldClickEvent}
          testID="auth.recovery.repeatPassword.input"
        />
      </View>
      <View style={styles.buttons}>
        <Button
          type={ButtonType.Secondary}
          title={t('passwordRecovery.cancel')}
          onPress={onCancel}
          wrapperStyle={styles.button}
          testID="auth.recovery.cancel.button"
        />
        <Button
          title={t('passwordRecovery.confirm')}
          onPress={submit}
          loading={isLoading}
          disabled={isDisabled}
          wrapperStyle={styles.button}
          testID="auth.recovery.confirm.button"
        />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  text: { ...Typography.BodyRegular, color: COLORS.Text.Primary },
  heading: { ...Typography.Headline3Bold, color: COLORS.Text.Primary, marginTop: 8 },
  fields: { gap: 8 },
  buttons: { flexDirection: 'row', gap: 8 },
  button: { flex: 1 },
});
