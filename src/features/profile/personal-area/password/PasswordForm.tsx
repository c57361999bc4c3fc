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
  /** Rejects when the password was not changed. */
  send: (passwords: Passwords) => Promise<void>;
  /** Without it the player is not asked for a current password: he has none. */
  currentPasswordText?: string;
  newPasswordText: string;
  repetitionText: string;
  submitText: string;
  successText: string;
  /** The player has left or is done: clears everything that he typed. */
  onLeave: () => void;
  testID: string;
};

/** Asks for a new password, and confirms in place of the fields when it has been saved. */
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

  // The repeated password may no longer match.
  useFieldEdits(form, ['newPassword'], () => {
    if (getValues('newPassword') && getValues('repeatedNewPassword')) void trigger('repeatedNewPassword');
  });

  const leave = useLatestCallback(() => {
    form.reset();
    setDone(false);
    props.onLeave();
  });
  useFocusEffect(useCallback(() => leave, [leave]));

  const tell = (outcome: Outcome<void>) => {
    if (outcome.status === 'done') showToastSuccess(props.successText);
    else if (outcome.status === 'refused') showToastError(t('changePassword.error'));
    else showToastError(outcome.status === 'unknown' ? t('changePassword.unknown') : outcome.text);
  };
  const press = form.handleSubmit(async (passwords) => {
    // A player who has left the form must still learn which password is his.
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
      <View style={styles.fields}>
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
          // A player without a password may leave the repetition empty.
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
  // The rules of a password may lie over the button.
  fields: { gap: 8, zIndex: 1 },
  success: { alignItems: 'center', gap: 12, paddingVertical: 8 },
  successText: { ...Typography.Headline3Bold, color: COLORS.Text.Primary, textAlign: 'center' },
});
