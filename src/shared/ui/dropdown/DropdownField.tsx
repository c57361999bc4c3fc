import { useEffect, useState } from 'react';
import type { FieldValues, UseFormTrigger } from 'react-hook-form';
import { type FormField, useTextField } from '../inputs/useTextField';
import { SelectBox, type SelectBoxProps } from './SelectBox';
import { type Choices, SelectModal } from './SelectModal';

type Props<Form extends FieldValues, Item> = FormField<Form> &
  Choices<Item> &
  SelectBoxProps & {
    trigger: UseFormTrigger<Form>;
    rules?: { readonly required?: string | boolean };
  };

/**
 * A form field whose value is chosen from a list. The form holds the chosen value as text. A value that is not in the
 * list counts as empty, because the player sees an empty field.
 */
export function DropdownField<Form extends FieldValues, Item>({
  name,
  control,
  trigger,
  rules,
  data,
  labelField,
  valueField,
  renderItemLabel,
  searchable,
  searchPlaceholder,
  ...box
}: Props<Form, Item>) {
  const { testID } = box;
  const [isOpen, setOpen] = useState(false);
  const find = (value: unknown) => data.find((item) => String(item[valueField]) === value);
  const required = rules?.required;
  const field = useTextField({
    control,
    name,
    rules: {
      required,
      validate: (value) => !required || !!find(value) || (typeof required === 'string' ? required : false),
    },
  });
  const chosen = find(field.value);

  // List and value may load in either order; neither counts as an edit.
  const held = field.value && (chosen ? 'listed' : 'unlisted');
  useEffect(() => {
    if (held) void trigger(name);
  }, [held, trigger, name]);

  return (
    <>
      <SelectBox
        {...box}
        // When the form focuses this field, its list opens: phones scroll to text fields only.
        ref={(box) => field.ref(box && { focus: () => setOpen(true) })}
        label={chosen && String(chosen[labelField])}
        isOpen={isOpen}
        onPress={() => setOpen(true)}
        error={field.error}
        errorText={field.errorText}
      />
      <SelectModal
        visible={isOpen}
        label={box.placeholder ?? ''}
        data={data}
        labelField={labelField}
        valueField={valueField}
        renderItemLabel={renderItemLabel}
        searchable={searchable}
        searchPlaceholder={searchPlaceholder}
        selectedValue={field.value}
        onSelect={(item) => {
          field.onChange(String(item[valueField]));
          setOpen(false);
          field.onBlur();
          void trigger(name);
        }}
        onClose={() => setOpen(false)}
        testID={testID && `${testID}.modal`}
      />
    </>
  );
}
