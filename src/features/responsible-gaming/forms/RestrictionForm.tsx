import { useState } from 'react';
import { useForm } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/shared/i18n';
import { Button, ButtonType, Panel } from '@/shared/ui';
import { ChoiceField, type Option, OwnPasswordField } from './fields';
import { RestrictionDialog } from './RestrictionDialog';
import type { Restriction, RestrictionAnswer } from './requestRestriction';

type Values = { periodType: string; choice: string; password: string };
type Field = { placeholder: string; options: readonly Option[] };

type Props = {
  kind: 'depositLimits' | 'timeOut';
  period: Field;
  choice: Field;
  passwordPlaceholder: string;
  warning: string;
  toRestriction: (values: Values) => Restriction;
  onDone?: (answer: RestrictionAnswer) => void;
};

/** A restriction of two choices and the player's password. */
export function RestrictionForm({ kind, period, choice, toRestriction, onDone, ...texts }: Props) {
  const { t } = useTranslation('responsibleGamblingScreen');
  const form = useForm<Values>({
    mode: 'onChange',
    defaultValues: { periodType: '', choice: '', password: '' },
  });
  const [restriction, setRestriction] = useState<Restriction>();
  const testID = `responsibleGaming.${kind}`;
  return (
    <Panel containerStyle={styles.form}>
      <ChoiceField form={form} name="periodType" {...period} testID={`${testID}.period`} />
      <ChoiceField form={form} name="choice" {...choice} testID={`${testID}.choice`} />
      <OwnPasswordField
        form={form}
        name="password"
        placeholder={texts.passwordPlaceholder}
        testID={`${testID}.password`}
      />
      <View style={styles.buttons}>
        <Button
          title={t(`${kind}.submit`)}
          disabled={!form.formState.isValid}
          onPress={form.handleSubmit((values) => setRestriction(toRestriction(values)))}
          testID={`${testID}.submit`}
        />
        <Button
          type={ButtonType.Secondary}
          title={t(`${kind}.cancel`)}
          onPress={() => form.reset()}
          testID={`${testID}.cancel`}
        />
      </View>
      <RestrictionDialog
        restriction={restriction}
        warning={texts.warning}
        onClose={() => setRestriction(undefined)}
        onDone={(answer) => {
          form.reset();
          onDone?.(answer);
        }}
      />
    </Panel>
  );
}

const styles = StyleSheet.create({ form: { gap: 12 }, buttons: { gap: 8 } });
