import type { FieldValues, UseControllerProps } from 'react-hook-form';
import { StyleSheet } from 'react-native';
import { ClearButton } from './FieldButton';
import { Input, type InputProps } from './Input';
import { useTextField } from './useTextField';

type Props<Form extends FieldValues> = Pick<UseControllerProps<Form>, 'control' | 'name' | 'rules'> &
  Omit<
    InputProps,
    'ref' | 'value' | 'onChangeText' | 'onBlur' | 'error' | 'errorText' | 'rightIconComponent'
  > & {
    /** Formats the text while it is typed. */
    format?: (text: string) => string;
  };

/** A text field of a form with its error message, and a cross that clears it. */
export function ControlledField<Form extends FieldValues>({
  control,
  name,
  rules,
  format,
  containerStyle,
  ...input
}: Props<Form>) {
  const { ref, ...field } = useTextField({ control, name, rules });
  const clearID = input.testID && `${input.testID}.clear`;
  return (
    <Input
      autoCorrect={false}
      {...input}
      containerStyle={[styles.box, containerStyle]}
      ref={ref}
      value={field.value}
      onChangeText={(text) => field.onChange(format ? format(text) : text)}
      onBlur={field.onBlur}
      error={field.error}
      errorText={field.errorText}
      rightIconComponent={
        field.value ? <ClearButton onPress={() => field.onChange('')} testID={clearID} /> : undefined
      }
    />
  );
}

const styles = StyleSheet.create({ box: { borderRadius: 8 } });
