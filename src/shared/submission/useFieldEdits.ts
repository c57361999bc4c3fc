import { useEffect, useEffectEvent } from 'react';
import type { FieldValues, Path, UseFormReturn } from 'react-hook-form';

/** Called when the player edits one of the fields, not when the form sets a value itself. */
export function useFieldEdits<Form extends FieldValues>(
  { subscribe }: Pick<UseFormReturn<Form>, 'subscribe'>,
  fields: readonly Path<Form>[],
  onEdit: () => void,
): void {
  const tell = useEffectEvent((field: string | undefined) => {
    if (fields.some((name) => name === field)) onEdit();
  });
  useEffect(
    () =>
      subscribe({
        formState: { values: true },
        callback: ({ name, type }) => {
          if (type === 'change') tell(name);
        },
      }),
    [subscribe],
  );
}
