import { ApolloProvider } from '@apollo/client/react';
import { useState } from 'react';
import { useForm } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';
import {
  MissedTermsField,
  mapFormToAccount,
  PaymentForm,
  PaymentGuideContent,
  type PaymentMethod,
  PaymentMethodItem,
  PaymentStepHeader,
  usePaymentForm,
  useTermsAgreement,
} from '@/features/payment-form';
import { apolloClient } from '@/shared/api';
import { phoneMaskConfigOf } from '@/shared/lib/phoneMaskConfig';
import { Button, COLORS, DropdownField, PhoneMaskContext, showToastSuccess } from '@/shared/ui';
import type { GallerySection } from '../types';
import { State } from './State';

/** As many as the longest bank directory holds. */
const manyBanks = Array.from({ length: 1800 }, (_, index) => ({
  value: `bank-${index}`,
  label: `${['Łódzki', 'Córdoba', 'Northern', 'United'][index % 4]} Bank ${index + 1}`,
}));
const fewBanks = manyBanks.slice(0, 3);
const required = { required: 'Field is required!' };

function Dropdowns() {
  const { control, trigger } = useForm({
    mode: 'onChange',
    defaultValues: { many: '', few: 'bank-1', kept: 'bank-2', gone: 'closed-bank', disabled: 'bank-0' },
  });
  const shared = {
    control,
    trigger,
    rules: required,
    labelField: 'label',
    valueField: 'value',
    placeholder: 'Bank',
  } as const;
  return (
    <State
      name="DropdownField: empty, chosen, with its placeholder, not in the list, disabled"
      style={styles.fields}
    >
      <DropdownField {...shared} name="many" data={manyBanks} testID="gallery.banks" />
      <DropdownField {...shared} name="few" data={fewBanks} searchable={false} testID="gallery.few" />
      <DropdownField {...shared} name="kept" data={fewBanks} persistPlaceholder />
      <DropdownField {...shared} name="gone" data={fewBanks} />
      <DropdownField {...shared} name="disabled" data={fewBanks} disabled />
    </State>
  );
}

const method: PaymentMethod = {
  id: 'card',
  backofficeId: null,
  name: 'card_cardlane',
  title: 'Bank card',
  type: null,
  paymentSystem: null,
  logo: null,
  simpleFields: null,
  tag: null,
  mobileGradient: null,
  minLimit: 500,
  maxLimit: 50_000,
  subType: null,
  waitRedirect: null,
  manualDetails: null,
  paymentGuideId: null,
  cards: null,
  content: null,
};
const mobileGradient = { colors: ['#7a2cf5', '#e3398f'], locations: [0, 1] };
const methods: readonly PaymentMethod[] = [
  method,
  {
    ...method,
    id: 'tag',
    tag: 'Popular',
    mobileGradient,
    title: 'A transfer from an account at any of the banks',
  },
  { ...method, id: 'max', tag: 'New', minLimit: 0, title: 'One limit' },
  { ...method, id: 'none', minLimit: null, maxLimit: null, title: 'No limits' },
];

function Methods() {
  const [selected, setSelected] = useState('card');
  return (
    <State name="PaymentMethodItem" style={styles.fields}>
      {methods.map((each) => (
        <PaymentMethodItem
          key={each.id}
          method={each}
          selected={each.id === selected}
          onPress={({ id }) => setSelected(id)}
        />
      ))}
    </State>
  );
}

const TERMS =
  '<p>I accept the <a href="/terms">terms of payments</a> and I am the owner of this account.</p>';

function Terms() {
  const agreement = useTermsAgreement(TERMS);
  return (
    <State name="MissedTermsField" style={styles.fields}>
      <MissedTermsField agreement={{ ...agreement, isTermsMissed: agreement.isTermsBlocking }} />
    </State>
  );
}

const LONG_FORM = [
  ...['firstName', 'lastName', 'dateOfBirth', 'country', 'state', 'city', 'street', 'postcode'],
  ...['playerIdentity', 'bank', 'accountNumber', 'holderName', 'phone', 'email', 'amount'],
];
const OTHER_FIELDS = [
  ...['bankCard', 'accountType', 'ifscCode', 'iban', 'verifiedAccountNumber', 'cbuCvu', 'cvu'],
  ...['cryptoWalletAddress', 'mobileOperator', 'upiId', 'amount'],
];
const presets = {
  amountPreset: ['500', '10000', '500000', '7'],
  additionalInfo: 'Taxes will not be deducted from the amount',
};
const india = phoneMaskConfigOf({ code: '+91', mask: '99999-99999', iso: 'IN' });
const closedGuide = { open: async () => {}, loading: false };
const savedCards = [{ maskedCard: '411111******1111' }];

type FormProps = { names: string[]; defaultAmount?: string; manualStep?: 'details' };

function Form({ names, defaultAmount, manualStep }: FormProps) {
  const [selectedMethod] = useState({
    ...method,
    name: 'bank_direpay',
    simpleFields: names,
    cards: savedCards,
    paymentGuideId: 'guide',
  });
  const form = usePaymentForm({ type: 'deposit', profile: null, selectedMethod, defaultAmount });
  return (
    <View style={[styles.form, styles.fields]}>
      <PaymentForm
        form={form}
        type="deposit"
        method={selectedMethod}
        presets={presets}
        guide={closedGuide}
        manualStep={manualStep}
        amountTestID="payment.amount"
      />
      <Button
        title="Deposit"
        onPress={form.handleSubmit((values) => {
          showToastSuccess(JSON.stringify(mapFormToAccount('deposit', form.fields, values)));
        })}
        testID="payment.submit"
      />
    </View>
  );
}

export const paymentFormSection: GallerySection = {
  name: 'payment-form',
  title: 'Payment form',
  render: () => (
    <ApolloProvider client={apolloClient}>
      <PhoneMaskContext value={india}>
        <Form names={LONG_FORM} />
      </PhoneMaskContext>
    </ApolloProvider>
  ),
};

export const paymentFieldsSection: GallerySection = {
  name: 'payment-fields',
  title: 'Payment fields, methods, terms, steps',
  render: () => (
    <ApolloProvider client={apolloClient}>
      <Form names={[]} defaultAmount="700" manualStep="details" />
      <Form names={OTHER_FIELDS} defaultAmount="100" />
      <Dropdowns />
      <View style={styles.form}>
        <Methods />
        <Terms />
      </View>
      <PaymentStepHeader step="personal" paymentType="deposit" />
      <PaymentStepHeader step="payment" paymentType="withdrawal" />
    </ApolloProvider>
  ),
};

export const paymentGuideSection: GallerySection = {
  name: 'payment-guide',
  title: 'Payment guide',
  render: () => (
    <PaymentGuideContent
      richtext="Choose a method, enter the amount and confirm. <ol><li>First</li><li>Second</li></ol><br/> <br>"
      videoUrl="https://video.example/guide.mp4"
      previewImageUrl="/favicon.ico"
    />
  ),
};

const styles = StyleSheet.create({
  form: { padding: 16, borderRadius: 16, backgroundColor: COLORS.PaymentForm.Background },
  fields: { gap: 12 },
});
