import type { TextInputProps } from 'react-native';

type Autofill = Pick<TextInputProps, 'autoComplete' | 'textContentType'>;

/** The phones' autofill names for personal data that React Native has no common name for. */
export const AUTOFILL = {
  birthDate: { autoComplete: 'birthdate-full', textContentType: 'birthdate' },
  city: { autoComplete: 'postal-address-locality', textContentType: 'addressCity' },
  region: { autoComplete: 'postal-address-region', textContentType: 'addressState' },
} satisfies Record<string, Autofill>;
