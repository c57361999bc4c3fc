import type { FieldErrors } from 'react-hook-form';

/** What is wrong with the fields of a form, in one line. */
export const getFieldErrors = (errors: FieldErrors): string =>
  Object.values(errors)
    .map((error) => error?.message)
    .filter((message) => typeof message === 'string' && message)
    .join(', ');
