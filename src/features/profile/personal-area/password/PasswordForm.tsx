import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { useForm } from 'react-hook-form';
import { StyleSheet, Text, View } from 'react-native';
import { useAppConfig } from '@/entities/app-config';
import { MainStackRoutes, TabBarRoutes } from '@/navigation/routes';
import { useTranslation } from '@/shared/i18n';
import { useLatestCallback } from '@/shared/lib/useLatestCallback';
import { type Outcome, useFieldEdits, useSubmission } from '@/shared/submission';
import {
  Button,
  COLORS,
  Panel,
  PasswordInput,
  showToastError,
  showToastSuccess,
  Typography,
  VerifiedBadge,
} from '@/shared/ui';

const EMPTY = { currentPassword: '', newPassword: '', repeatedNewPassword: '' };

export type Passwords = typeof EMPTY;

type Props = {
  /** Fails when the password is not the new one. */
  send: (passwords: Passwords) => Promise<void>;
  /** Without it nobody is asked for the current password: there is none. */
  currentPasswordText?: string;
  newPasswordText: string;
  repetitionText: string;
  submitText: string;
  successText: string;
  /** The player has left, or is done: nothing of what he typed is there any more. */
  onLeave: () => void;
  testID: string;
};

/** Asks for a new password; once it is the player's, says so in place of the fields. */
export function PasswordForm(props: Props) {
  const { send, currentPasswordText, testID } = props;
  const { t } = useTranslation(['personalArea', 'authScreen']);
  const navigation = useNavigation();
  const passwordPolicy = useAppConfig().config?.authConfiguration?.passwordPolicy;
  const form = useForm({ mode: 'onChange', defaultValues: EMPTY });
  const { control, getValues, trigger } = form;
  const { submit, isRunning } = useSubmission({ lock: 'password' });
  const [isDone, setDone] = useState(false);
  const isDisabled = !form.formState.isValid || isRunning;

  // A repetition that was right may no longer be.
  useFieldEdits(form, ['newPassword'], () => {
    if (getValues('newPassword')) void trigger('repeatedNewPassword');
  });

  const leave = useLatestCallback(() => {
    form.reset();
    setDone(false);
    props.onLeave();
  });
  useFocusEffect(useCallback(() => leave, [leave]));

  const tell = (outcome: Outcome<void>) => {
    if (outcome.status === 'done') showToastSuccess(props.successText);
    else showToastError(outcome.status === 'refused' ? t('changePassword.error') : outcome.text);
  };
  const press = form.handleSubmit(async (passwords) => {
    // Also who has left the form must know which password is his.
    const outcome = await submit(() => send(passwords), tell);
    if (outcome?.status === 'done') {
      form.reset();
      setDone(true);
    } else if (outcome) {
      tell(outcome);
    }
  });
  const pressKey = () => {
    if (!isDisabled) void press();
  };

  if (isDone) {
    return (
      <Panel containerStyle={styles.card} testID={`${testID}.success.container`}>
        <View role="status" style={styles.success}>
          <VerifiedBadge width={48} height={48} />
          <Text style={styles.successText} testID={`${testID}.success.title`}>
            {props.successText}
          </Text>
        </View>
        <Button
          title={t('authScreen:passwordRecovery.done')}
          onPress={() => navigation.navigate(MainStackRoutes.TabBar, { screen: TabBarRoutes.Home })}
          testID={`${testID}.success.done.button`}
        />
      </Panel>
    );
  }
  return (
    <Panel containerStyle={styles.card} testID={`${testID}.container`}>
      <View>
        {currentPasswordText && (
          <PasswordInput
            control={control}
            name="currentPassword"
            placeholder={currentPasswordText}
            shouldValidate={false}
            showTooltip={false}
            showClearBtn
            testID={`${testID}.current.input`}
          />
        )}
        <PasswordInput
          control={control}
          name="newPassword"
          placeholder={props.newPasswordText}
          passwordPolicy={passwordPolicy}
          showClearBtn
          testID={`${testID}.new.input`}
        />
        <PasswordInput
          control={control}
          name="repeatedNewPassword"
          placeholder={props.repetitionText}
          passwordPolicy={passwordPolicy}
          watch={getValues}
          confirmPassword
          // Who has no password yet may leave the repetition out.
          isRequired={!!currentPasswordText}
          showTooltip={false}
          showClearBtn
          returnKeyType="go"
          onSubmitEditing={pressKey}
          testID={`${testID}.repeat.input`}
        />
      </View>
      <Button
        title={props.submitText}
        onPress={press}
        loading={isRunning}
        disabled={isDisabled}
        testID={`${testID}.submit.button`}
      />
    </Panel>
  );
}

const styles = StyleSheet.create({
  card: { gap: 8 },
  success: { alignItems: 'center', gap: 12, paddingVertical: 8 },
  successText: { ...Typography.Headline3Bold, color: COLORS.Text.Primary, textAlign: 'center' },
});
