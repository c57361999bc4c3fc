import { type ReactNode, useEffect, useRef, useState } from 'react';
import { type Control, useForm } from 'react-hook-form';
import { StyleSheet, type TextInput, View } from 'react-native';
import { phoneMaskConfigOf } from '@/shared/lib/phoneMaskConfig';
import {
  AmountInput,
  COLORS,
  ContactInput,
  EmailInput,
  Input,
  PasswordInput,
  PhoneInput,
  PhoneMaskContext,
  PlusSquareIcon,
  PromoInput,
  SearchInput,
  VerificationCodeInput,
} from '@/shared/ui';
import type { GallerySection } from '../types';
import { State } from './State';

const india = phoneMaskConfigOf({ code: '+91', mask: '99999-99999', iso: 'IN' });
const strictPolicy = { requireUppercaseLetter: true, requireSpecialCharacter: true };

export const inputsSection: GallerySection = {
  name: 'inputs',
  title: 'Inputs',
  render: () => (
    <PhoneMaskContext value={india}>
      <Plain />
      <States title="ContactInput" filled="9876543210" wrong="player@mail">
        {(field) => <ContactInput {...field} footer="Hint" showClearBtn />}
      </States>
      <States title="ContactInput, phone" filled="+919876543210" wrong="+9198765">
        {(field) => <ContactInput {...field} mode="phone" header="Header" showClearBtn />}
      </States>
      <States title="EmailInput" filled="player@mail.com" wrong="player">
        {(field) => <EmailInput {...field} footer="Hint" showClearBtn />}
      </States>
      <States title="PhoneInput" filled="919876543210" wrong="9198765">
        {(field) => <PhoneInput {...field} />}
      </States>
      <States title="PhoneInput, one country" filled="919876543210" wrong="9198765">
        {(field) => <PhoneInput {...field} disableHeader dropdown={false} />}
      </States>
      <States title="PasswordInput" filled="Secret-12" wrong="secret">
        {(field) => <PasswordInput {...field} passwordPolicy={strictPolicy} showClearBtn />}
      </States>
      <States title="PromoInput" filled="WELCOME" wrong="OLD">
        {(field) => <PromoInput {...field} />}
      </States>
      <Amounts />
      <OnPaymentForm />
      <Codes />
      <Searches />
    </PhoneMaskContext>
  ),
};

type Fields = Record<'empty' | 'filled' | 'wrong' | 'disabled', string>;
type Field = { control: Control<Fields>; name: keyof Fields; disabled?: boolean; testID?: string };
type StatesProps = { title: string; filled: string; wrong: string; children: (field: Field) => ReactNode };

/** A field of a form: empty, filled, in error, disabled. */
function States({ title, filled, wrong, children }: StatesProps) {
  const { control, trigger, setError } = useForm<Fields>({
    defaultValues: { empty: '', filled, wrong, disabled: filled },
  });
  useEffect(() => {
    void trigger('wrong').then((hasNoRules) => {
      if (hasNoRules) setError('wrong', { message: 'What the server says' });
    });
  }, [trigger, setError]);
  return (
    <State name={title} style={styles.fields}>
      {children({ control, name: 'empty', testID: `gallery.${title}` })}
      {children({ control, name: 'filled' })}
      {children({ control, name: 'wrong' })}
      {children({ control, name: 'disabled', disabled: true })}
    </State>
  );
}

const Plain = () => (
  <State name="Input" style={styles.fields}>
    <Input placeholder="Placeholder" footerText="Hint" />
    <Input header="Header" defaultValue="Text" leftIconComponent={<PlusSquareIcon />} />
    <Input defaultValue="Text" error errorText="What is wrong" footerText="Hint" />
    <Input defaultValue="Text" disabled leftIconComponent={<PlusSquareIcon />} />
  </State>
);

function Amounts() {
  const [amount, setAmount] = useState('123456');
  return (
    <State name="AmountInput" style={styles.fields}>
      <AmountInput currency="INR" footerText="₹ 500 – ₹ 50,000" testID="gallery.AmountInput" />
      <AmountInput currency="INR" value={amount} onChangeText={setAmount} showClearBtn />
      <AmountInput currency="PLN" value="50" error errorText="Too little" />
      <AmountInput currency="NGN" value="5000" disabled />
    </State>
  );
}

/** In the colours of the payment form: some brands have light forms on dark screens. */
const OnPaymentForm = () => (
  <View style={styles.paymentForm}>
    <Input
      placeholder="On a payment form"
      placeholderTextColor={COLORS.PaymentForm.InputPlaceholder}
      containerStyle={styles.paymentBox}
      style={styles.paymentText}
    />
    <AmountInput
      currency="INR"
      value="1500"
      showClearBtn
      footerText="₹ 500 – ₹ 50,000"
      containerStyle={styles.paymentBox}
      style={styles.paymentText}
    />
  </View>
);

function Codes() {
  const [code, setCode] = useState('');
  return (
    <State name="VerificationCodeInput" style={styles.fields}>
      <VerificationCodeInput code={code} setCode={setCode} testID="gallery.VerificationCodeInput" />
      <VerificationCodeInput code="123456" setCode={() => {}} countInputs={6} error="The code is wrong" />
    </State>
  );
}

function Searches() {
  const [text, setText] = useState('');
  const empty = useRef<TextInput>(null);
  const loading = useRef<TextInput>(null);
  return (
    <State name="SearchInput" style={styles.fields}>
      <SearchInput ref={empty} value={text} setValue={setText} testID="gallery.SearchInput" />
      <SearchInput ref={loading} value="Book" setValue={() => {}} loading />
    </State>
  );
}

const styles = StyleSheet.create({
  fields: { gap: 12 },
  paymentForm: {
    gap: 12,
    marginBottom: 8,
    padding: 16,
    borderRadius: 16,
    backgroundColor: COLORS.PaymentForm.Background,
  },
  paymentBox: {
    backgroundColor: COLORS.PaymentForm.InputBackground,
    borderColor: COLORS.PaymentForm.InputBorder,
  },
  paymentText: { color: COLORS.PaymentForm.InputText },
});
