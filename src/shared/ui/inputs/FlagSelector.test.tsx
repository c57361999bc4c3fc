import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Pressable } from 'react-native';
import { AppConfig } from '@/shared/config';
import type { Country } from '@/shared/lib/countries';
import { FlagSelector } from './FlagSelector';

type ListProps = { items: Country[]; onSelect: (country?: Country) => void; children: React.ReactNode };

function MockDropdown({ items, onSelect, children }: ListProps) {
  const kenya = items.find(({ code }) => code === 'KE');
  return (
    <Pressable testID="kenya" onPress={() => onSelect(kenya)}>
      {children}
    </Pressable>
  );
}
jest.mock('../dropdown', () => ({ Dropdown: MockDropdown }));

test.each([
  ['is chosen', false, 'IN', '🇮🇳'],
  ['is ignored once the player has picked one', true, 'KE', '🇰🇪'],
])('the country of the network %s', async (_name, isPickedFirst, code, flag) => {
  jest.replaceProperty(AppConfig, 'IP_COUNTRY_LOOKUP_URL', 'https://country.test/');
  let answer = (_: Response) => {};
  jest.spyOn(globalThis, 'fetch').mockReturnValue(
    new Promise((resolve) => {
      answer = resolve;
    }),
  );
  const onChange = jest.fn();
  render(<FlagSelector onChange={onChange} />);

  if (isPickedFirst) fireEvent.press(screen.getByTestId('kenya'));
  await act(async () => answer(Response.json({ country: 'IN' })));

  expect(onChange.mock.calls).toEqual([[code]]);
  expect(screen.getByTestId('kenya')).toHaveTextContent(flag);
});
