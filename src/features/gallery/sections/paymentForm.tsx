import { useForm } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';
import { COLORS, DropdownField } from '@/shared/ui';
import type { GallerySection } from '../types';
import { State } from './State';

/** As many as the longest bank directory holds. */
const manyBanks = Array.from({ length: 1800 }, (_, index) => ({
  value: `bank-${index}`,
  label: `${['Łódzki', 'Córdoba', 'Northern', 'United'][index % 4]} Bank ${index + 1}`,
}));
const fewBanks = manyBanks.slice(0, 3);

function Dropdowns() {
  const { control, trigger } = useForm({
    mode: 'onChange',
    defaultValues: { many: '', few: 'bank-1', kept: 'bank-2', gone: 'closed-bank', disabled: 'bank-0' },
  });
  const shared = {
    ...{ control, trigger, labelField: 'label', valueField: 'value', placeholder: 'Bank' },
    rules: { required: 'Field is required!' },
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

export const paymentFormSection: GallerySection = {
  name: 'payment-form',
  title: 'Payment form',
  render: () => (
    <View style={styles.form}>
      <Dropdowns />
    </View>
  ),
};

const styles = StyleSheet.create({
  form: { padding: 16, borderRadius: 16, backgroundColor: COLORS.PaymentForm.Background },
  fields: { gap: 12 },
});
