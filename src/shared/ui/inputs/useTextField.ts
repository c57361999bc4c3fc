import { type FieldValues, type UseControllerProps, useController } from 'react-hook-form';

/** Which field of which form an input is bound to. */
export type FormField<Form extends FieldValues> = Pick<UseControllerProps<Form>, 'control' | 'name'>;

/** A text of a form, with the message of the first rule that it breaks. */
export function useTextField<Form extends FieldValues>(props: UseControllerProps<Form>) {
  const { field, fieldState } = useController(props);
  const value: unknown = field.value;
  return {
    /** Lets the form move the focus here when this field keeps it from being sent. */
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
