import { fireEvent, render, screen } from '@testing-library/react-native';
import { useForm } from 'react-hook-form';
import { ManualDepositReferenceInput } from './ManualDepositReferenceInput';

function Reference() {
  const { control } = useForm({ defaultValues: { referenceNumber: '' } });
  return (
    <ManualDepositReferenceInput
      control={control}
      serverError={undefined}
      type="deposit"
      paymentGuideId={undefined}
      guide={{ loading: false, open: async () => {} }}
      presets={{ additionalInfo: '' }}
    />
  );
}

test.each([
  ['4123 4567\u00a08901', '412345678901'],
  ['\u200eSBIN412345678901 ', 'SBIN412345678901'],
  // Joined to its label it would be another transfer's.
  ['UTR 412345678901', 'UTR 412345678901'],
])('the reference "%s" becomes "%s"', (pasted, reference) => {
  render(<Reference />);
  fireEvent.changeText(screen.getByTestId('deposit.reference'), pasted);
  expect(screen.getByTestId('deposit.reference')).toHaveProp('value', reference);
});
