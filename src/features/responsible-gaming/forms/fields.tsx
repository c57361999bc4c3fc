import type { FieldValues, Path, UseFormReturn } from 'react-hook-form';
import { StyleSheet } from 'react-native';
import { useProfile } from '@/entities/profile';
import { DropdownField, PasswordInput } from '@/shared/ui';

export type Option = { value: string; label: string };

type Props<Form extends FieldValues> = {
  form: UseFormReturn<Form>;
  name: Path<Form>;
  placeholder: string;
  testID: string;
};

export const ChoiceField = <Form extends FieldValues>({
  form,
  options,
  ...field
}: Props<Form> & { options: readonly Option[] }) => (
  <DropdownField
    {...field}
    control={form.control}
    trigger={form.trigger}
    rules={{ required: true }}
    data={options}
    labelField="label"
    valueField="value"
    searchable={false}
    persistPlaceholder
    containerStyle={styles.box}
  />
);

/** Players who sign in by codes have no password to ask for. */
export const useHasPassword = (): boolean => useProfile(({ profile }) => profile?.hasPassword !== false);

/** The player's own password, where he has one. */
export function OwnPasswordField<Form extends FieldValues>({ form, ...field }: Props<Form>) {
  if (!useHasPassword()) return null;
  return (
    <PasswordInput
      {...field}
      control={form.control}
      shouldValidate={false}
      showTooltip={false}
      showClearBtn
    />
  );
}

// The same as the password field below.
const styles = StyleSheet.create({ box: { borderRadius: 8 } });
