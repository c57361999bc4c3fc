import { useState } from 'react';
import { useForm } from 'react-hook-form';
import { StyleSheet, Text, View } from 'react-native';
import { useAppConfig } from '@/entities/app-config';
import { isOwnPassword } from '@/entities/profile';
import { usePerformLogout } from '@/entities/session';
import { useTranslation } from '@/shared/i18n';
import { useSubmission } from '@/shared/submission';
import { Button, Checkbox, COLORS, ErrorBlock, HtmlContent, Panel, Typography } from '@/shared/ui';
import { ConfirmationDialog } from './ConfirmationDialog';
import { ChoiceField, OwnPasswordField, useHasPassword } from './fields';
import { REASONS } from './reasons';
import { excludeFromPlay } from './selfExclusion';

const PERIODS = ['hour24', 'days30', 'month3', 'month6', 'month12', 'permanent'] as const;

const PROBLEMS = { refused: 'confirmation.error', unknown: 'confirmation.unknownOutcome' } as const;

type Values = { periodType: string; reason: string; password: string };

/** The player excludes himself from playing. Once that has begun, nobody can end it early. */
export function SelfExclusionTab() {
  const { t } = useTranslation('responsibleGamblingScreen');
  const settings = useAppConfig().config?.responsibleGaming;
  const terms = settings?.showSelfExclusionTerms ? (settings.selfExclusionTerms ?? '') : undefined;
  const consent = (terms !== undefined && settings?.consentCheckboxText) || undefined;
  const hasPassword = useHasPassword();
  const [hasAgreed, setAgreed] = useState(false);
  // The choice at the time when the dialog opened, so that it sends what it shows.
  const [choice, setChoice] = useState<{ period: string; reason: string }>();
  const form = useForm<Values>({
    mode: 'onChange',
    defaultValues: { periodType: '', reason: '', password: '' },
  });
  const check = useSubmission();
  const performLogout = usePerformLogout();
  const exclusion = useSubmission({ lock: 'self-exclusion' });
  const { problem } = exclusion;
  const periods = PERIODS.map((value) => ({ value, label: t(`selfExclusion.periodOptions.${value}`) }));

  const ask = form.handleSubmit(async ({ periodType, reason, password }) => {
    if (hasPassword) {
      const outcome = await check.submit(() => isOwnPassword(password));
      if (outcome?.status !== 'done') return;
      if (!outcome.value) {
        form.setError('password', { type: 'manual', message: t('selfExclusion.wrongPassword') });
        return;
      }
    }
    setChoice({ period: periodType, reason });
  });

  const confirm = () => {
    if (!choice) return;
    void exclusion.submit(async () => {
      // Also when the player has left this screen.
      if (await excludeFromPlay(choice)) await performLogout();
    });
  };

  return (
    <Panel containerStyle={styles.form}>
      <ChoiceField
        form={form}
        name="periodType"
        options={periods}
        placeholder={t('selfExclusion.selfExclusionPeriod')}
        testID="responsibleGaming.selfExclusion.period"
      />
      <ChoiceField
        form={form}
        name="reason"
        options={REASONS.map((value) => ({ value, label: t(`selfExclusion.reasonOptions.${value}`) }))}
        placeholder={t('selfExclusion.reason')}
        testID="responsibleGaming.selfExclusion.reason"
      />
      <OwnPasswordField
        form={form}
        name="password"
        placeholder={t('selfExclusion.yourPassword')}
        testID="responsibleGaming.selfExclusion.password"
      />
      {terms !== undefined && (
        <View style={styles.terms}>
          <HtmlContent html={terms} baseStyle={Typography.Info} />
        </View>
      )}
      {consent && (
        <View style={styles.consent}>
          <Checkbox
            checked={hasAgreed}
            onChange={() => setAgreed(!hasAgreed)}
            accessibilityLabel={consent}
            testID="responsibleGaming.selfExclusion.consent"
          />
          <Text style={styles.consentText}>{consent}</Text>
        </View>
      )}
      {check.problem && <ErrorBlock text={check.problem.text} contactSupport />}
      <Button
        title={t('selfExclusion.submit')}
        disabled={!form.formState.isValid || (!!consent && !hasAgreed) || check.isRunning}
        loading={check.isRunning}
        onPress={ask}
        testID="responsibleGaming.selfExclusion.submit"
      />
      <ConfirmationDialog
        isVisible={!!choice}
        onClose={() => {
          exclusion.clearProblem();
          setChoice(undefined);
        }}
        onConfirm={confirm}
        warning={t('confirmation.warningSelfExclusion')}
        mutationError={problem && (problem.status === 'unsent' ? problem.text : t(PROBLEMS[problem.status]))}
        confirmLoading={exclusion.isRunning}
      >
        <View style={styles.period}>
          <Text style={styles.text}>
            <Text style={styles.muted}>{`${t('selfExclusion.selfExclusionPeriod')}: `}</Text>
            {periods.find(({ value }) => value === choice?.period)?.label}
          </Text>
        </View>
        <Text style={styles.text}>{t('confirmation.logoutNotice')}</Text>
      </ConfirmationDialog>
    </Panel>
  );
}

const styles = StyleSheet.create({
  form: { gap: 12 },
  terms: {
    paddingVertical: 12,
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: COLORS.Divider.Standard,
  },
  consent: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  consentText: { ...Typography.BodyRegular, flex: 1, color: COLORS.Text.Primary },
  period: { padding: 12, borderRadius: 8, backgroundColor: COLORS.Background.Body },
  text: { ...Typography.BodyRegular, color: COLORS.Text.Primary },
  muted: { color: COLORS.Text.Info },
});
