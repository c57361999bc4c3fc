import { type FieldValues, type UseControllerProps, useController } from 'react-hook-form';

/** Which field of which form an input is bound to. */
export type FormField<Form extends FieldValues> = Pick<UseControllerProps<Form>, 'control' | 'name'>;

/** A text field of a form, with its error message. */
export function useTextField<Form extends FieldValues>(props: UseControllerProps<Form>) {
  const { field, fieldState } = useController(props);
  const value: unknown = field.value;
  return {
    /** Lets the form focus this field when it has an error. */
    ref: field.ref,
    value: value === undefined || value === null ? '' : String(value),
    onChange: (text: string) => field.onChange(text),
    onBlur: () => field.onBlur(),
    error: fieldState.error !== undefined,
    errorText: fieldState.error?.message,
    /** The name of the broken rule. */
    errorType: fieldState.error?.type,
  };
}
