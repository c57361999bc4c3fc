import { type ReactNode, useEffect, useRef, useState } from 'react';
import { useForm } from 'react-hook-form';
import { StyleSheet, Text, type TextInput, View } from 'react-native';
import { phoneMaskConfigOf } from '@/shared/lib/phoneMaskConfig';
import { PlusSquareIcon } from '@/shared/ui/icons';
import {
  AmountInput,
  ContactInput,
  EmailInput,
  Input,
  PasswordInput,
  PhoneInput,
  PhoneMaskContext,
  PromoInput,
  SearchInput,
  VerificationCodeInput,
} from '@/shared/ui/inputs';
import { COLORS, Typography } from '@/shared/ui/theme';
import type { GallerySection } from '../types';

const india = phoneMaskConfigOf({ code: '+91', mask: '99999-99999', iso: 'IN' });
const strictPolicy = { requireUppercaseLetter: true, requireSpecialCharacter: true };

export const inputsSection: GallerySection = {
  name: 'inputs',
  title: 'Inputs',
  render: () => (
    <PhoneMaskContext value={india}>
      <Plain />
      <FormBound />
      <Amounts />
      <OnPaymentForm />
      <Codes />
      <Searches />
    </PhoneMaskContext>
  ),
};

const Group = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={styles.group}>
    <Text role="heading" style={styles.title}>
      {title}
    </Text>
    {children}
  </View>
);

const Plain = () => (
  <Group title="Input">
    <Input placeholder="Placeholder" footerText="Hint" testID="gallery.input" />
    <Input header="With a header" defaultValue="Text" leftIconComponent={<PlusSquareIcon />} />
    <Input defaultValue="In error" error errorText="What is wrong" footerText="Hint" />
    <Input defaultValue="Disabled" disabled leftIconComponent={<PlusSquareIcon />} />
  </Group>
);

/** Each field once untouched or filled, and once with the message of a broken rule. */
function FormBound() {
  const { control, trigger, watch } = useForm({
    defaultValues: {
      contact: '',
      phoneContact: '+919876543210',
      wrongContact: 'player@mail',
      disabledContact: '9876543210',
      email: 'player@mail.com',
      wrongEmail: 'player',
      phone: '919876543210',
      newPassword: '',
      repeatedPassword: 'secret',
      promo: 'WELCOME',
    },
  });
  useEffect(() => {
    void trigger(['wrongContact', 'wrongEmail', 'repeatedPassword']);
  }, [trigger]);

  return (
    <>
      <Group title="ContactInput">
        <ContactInput control={control} name="contact" showClearBtn testID="gallery.contact" />
        <ContactInput control={control} name="phoneContact" mode="phone" header="Phone" showClearBtn />
        <ContactInput control={control} name="wrongContact" mode="email" header="E-mail" showClearBtn />
        <ContactInput control={control} name="disabledContact" disabled showClearBtn />
      </Group>
      <Group title="EmailInput">
        <EmailInput control={control} name="email" showClearBtn />
        <EmailInput control={control} name="wrongEmail" header="E-mail" />
      </Group>
      <Group title="PhoneInput">
        <PhoneInput control={control} name="phone" testID="gallery.phone" />
        <PhoneInput control={control} name="phone" disableHeader dropdown={false} disabled />
      </Group>
      <Group title="PasswordInput">
        <PasswordInput
          control={control}
          name="newPassword"
          passwordPolicy={strictPolicy}
          showClearBtn
          testID="gallery.password"
        />
        <PasswordInput control={control} name="repeatedPassword" watch={watch} confirmPassword showClearBtn />
        <PasswordInput
          control={control}
          name="newPassword"
          shouldValidate={false}
          showTooltip={false}
          disabled
        />
      </Group>
      <Group title="PromoInput">
        <PromoInput control={control} name="promo" />
      </Group>
    </>
  );
}

function Amounts() {
  const [amount, setAmount] = useState('123456');
  return (
    <Group title="AmountInput">
      <AmountInput currency="INR" footerText="₹ 500 – ₹ 50,000" testID="gallery.amount" />
      <AmountInput currency="INR" value={amount} onChangeText={setAmount} showClearBtn />
      <AmountInput currency="PLN" value="50" error errorText="Too little" />
    </Group>
  );
}

/** As the payment form dresses its fields: some brands have light forms on dark screens. */
const OnPaymentForm = () => (
  <View style={styles.paymentForm}>
    <Input placeholder="On a payment form" containerStyle={styles.paymentBox} style={styles.paymentText} />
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
    <Group title="VerificationCodeInput">
      <VerificationCodeInput code={code} setCode={setCode} testID="gallery.code" />
      <VerificationCodeInput code="123456" setCode={() => {}} countInputs={6} error="The code is wrong" />
    </Group>
  );
}

function Searches() {
  const [text, setText] = useState('');
  const empty = useRef<TextInput>(null);
  const loading = useRef<TextInput>(null);
  return (
    <Group title="SearchInput">
      <SearchInput ref={empty} value={text} setValue={setText} testID="gallery.search" />
      <SearchInput ref={loading} value="Book" setValue={() => {}} loading />
    </Group>
  );
}

const styles = StyleSheet.create({
  group: { gap: 12, paddingBottom: 16 },
  title: { ...Typography.TitleBold, color: COLORS.Text.Primary },
  paymentForm: { gap: 12, padding: 16, borderRadius: 16, backgroundColor: COLORS.PaymentForm.Background },
  paymentBox: {
    backgroundColor: COLORS.PaymentForm.InputBackground,
    borderColor: COLORS.PaymentForm.InputBorder,
  },
  paymentText: { color: COLORS.PaymentForm.InputText },
});
