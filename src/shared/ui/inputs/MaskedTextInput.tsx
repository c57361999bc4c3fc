import { type Ref, use, useEffect, useRef, useState } from 'react';
import { TextInput, type TextInputProps } from 'react-native';
import { digitsOf } from '@/shared/lib/phoneMask';
import { toLatinDigits } from '@/shared/lib/typedText';
import { editContact, formatPhone, toFormValue } from './contactEntry';
import { PhoneMaskContext } from './PhoneMaskContext';

type Props = Omit<TextInputProps, 'onChangeText'> & {
  ref?: Ref<TextInput>;
  /** The text as shown, and its digits alone, including those of the dial code. */
  onChangeText?: (text: string, rawText?: string) => void;
};

/** A text input that formats a phone number with the market's mask. */
export function MaskedTextInput({ value, defaultValue, onChangeText, ...textInputProps }: Props) {
  const phone = use(PhoneMaskContext);
  const [typed, setTyped] = useState(defaultValue ?? '');

  const isOwn = value === undefined || digitsOf(value) === digitsOf(typed);
  const held = toFormValue(isOwn ? typed : digitsOf(value), 'phone', phone);
  const shown = held && formatPhone(held, phone);

  const report = (next: string) => {
    reported.current = next;
    setTyped(next);
    onChangeText?.(next && formatPhone(next, phone), digitsOf(next));
  };
  // A new value from the caller is reported like a typed one, so that the caller has what is shown.
  const reported = useRef(held);
  useEffect(() => {
    if (held !== reported.current) report(held);
  });

  return (
    <TextInput
      {...textInputProps}
      value={shown}
      onChangeText={(text) => report(editContact(toLatinDigits(text), held, 'phone', phone))}
    />
  );
}
