import type { TextInputProps } from 'react-native';

/** React Native's types know the phones' names only. */
const browserName = (name: string) => ({ autoComplete: name as TextInputProps['autoComplete'] });

/** The same data by the names that browsers use. */
export const AUTOFILL = {
  birthDate: browserName('bday'),
  city: browserName('address-level2'),
  region: browserName('address-level1'),
};
