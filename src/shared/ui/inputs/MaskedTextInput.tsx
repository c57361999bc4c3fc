import { type Ref, use, useEffect, useRef, useState } from 'react';
import { TextInput, type TextInputProps } from 'react-native';
import { getNationalDigits } from '@/shared/lib/contact';
import { digitsOf, formatPhoneDisplay } from '@/shared/lib/phoneMask';
import { readPhoneEdit } from './contactEntry';
import { PhoneMaskContext } from './PhoneMaskContext';

type Props = Omit<TextInputProps, 'onChangeText'> & {
  ref?: Ref<TextInput>;
  /** The text as shown, and its digits alone, those of the dial code included. */
  onChangeText?: (text: string, rawText?: string) => void;
};

/** A text input that writes a phone number in the mask of the market. */
export function MaskedTextInput({ value, defaultValue, onChangeText, ...textInputProps }: Props) {
  const phone = use(PhoneMaskContext);
  const [typed, setTyped] = useState(defaultValue ?? '');

  const layIntoMask = (userDigits: string): string =>
    formatPhoneDisplay(userDigits.slice(0, phone.maskUserDigitsLength), phone.mask);
  // The values that this field reports begin with the digits of the dial code.
  const given = value ?? typed;
  const shown = layIntoMask(getNationalDigits(given.startsWith('+') ? given : `+${given}`, phone.code));

  const report = (text: string) => {
    reported.current = text;
    onChangeText?.(text, digitsOf(text));
  };
  // A new value from the caller is reported as a typed one is: the caller then holds what is shown.
  const reported = useRef(shown);
  useEffect(() => {
    if (shown !== reported.current) report(shown);
  });

  return (
    <TextInput
      // Only a complete number is limited: a pasted one may bring more separators than the mask has.
      maxLength={shown.length < phone.mask.length ? undefined : phone.mask.length}
      {...textInputProps}
      value={shown}
      onChangeText={(text) => {
        const next = layIntoMask(readPhoneEdit(text, shown, phone));
        setTyped(next);
        report(next);
      }}
    />
  );
}
