import { act, fireEvent, render, renderHook, screen } from '@testing-library/react-native';
import { useForm } from 'react-hook-form';
import { DropdownField } from '.';

const banks = [
  { id: 5, name: 'Bank Łódzki' },
  { id: 6, name: 'Córdoba' },
];

function open(bank: string, data = banks) {
  const { result } = renderHook(() => useForm({ defaultValues: { bank }, mode: 'onChange' }));
  // React Hook Form computes `isValid` only when it is read.
  void result.current.formState.isValid;
  const draw = (list: typeof banks) => (
    <DropdownField
      control={result.current.control}
      trigger={result.current.trigger}
      name="bank"
      rules={{ required: 'Choose one' }}
      data={list}
      labelField="name"
      valueField="id"
      renderItemLabel={({ name }) => `${name}!`}
      placeholder="Bank"
      testID="bank"
    />
  );
  const { rerender } = render(draw(data));
  return {
    value: () => result.current.getValues('bank'),
    isValid: () => result.current.formState.isValid,
    setData: (list: typeof banks) => act(async () => rerender(draw(list))),
  };
}

test('the form holds a choice as text; the search forgives accents and says when nothing matches', async () => {
  const form = open('');
  fireEvent.press(screen.getByLabelText('Bank'));
  const search = screen.getByTestId('bank.modal.search');
  fireEvent.changeText(search, ' LODZ ');
  expect(screen.queryByText('Córdoba!')).toBeNull();
  fireEvent.changeText(search, 'xyz');
  expect(screen.getByText('Nothing found')).toBeTruthy();
  fireEvent.changeText(search, 'cordoba');
  await act(async () => fireEvent.press(screen.getByTestId('bank.modal.item.6')));
  expect(form.value()).toBe('6');
  expect(screen.getByLabelText('Bank: Córdoba')).toBeTruthy();
});

test('a value that the list does not hold counts as empty until the list brings it', async () => {
  const form = open('6', []);
  expect(await screen.findByText('Choose one')).toBeTruthy();
  await form.setData(banks);
  expect(screen.queryByText('Choose one')).toBeNull();
  expect([form.value(), form.isValid()]).toEqual(['6', true]);
});
