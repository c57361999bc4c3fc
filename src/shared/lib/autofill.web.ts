/** The same data by the names that browsers know. */
export const AUTOFILL = {
  birthDate: { autoComplete: 'bday' },
  city: { autoComplete: 'address-level2' },
  region: { autoComplete: 'address-level1' },
};
