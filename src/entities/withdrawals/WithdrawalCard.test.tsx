import { fireEvent, render, screen } from '@testing-library/react-native';
import { WithdrawalCard } from './WithdrawalCard';

const mockNavigate = jest.fn();
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => ({ navigate: mockNavigate }),
}));
jest.mock('@/entities/profile', () => ({ useCurrency: () => 'KES' }));

const pending = {
  id: 'w1',
  type: 'WITHDRAWAL',
  status: 'PENDING',
  amount: 100,
  paymentMethod: 'Bank',
  withdrawalId: '123',
  date: null,
  time: null,
  walletTxId: null,
  createdAt: null,
  redirectUrl: null,
};

test('a withdrawal can be cancelled while it waits and has a number, or completed where it has a page', () => {
  render(<WithdrawalCard data={pending} />);
  fireEvent.press(screen.getByText('Cancel'));
  expect(mockNavigate).toHaveBeenCalledWith('WithdrawalCancel', { id: 123 });

  const url = 'https://pay.example/123';
  screen.rerender(<WithdrawalCard data={{ ...pending, redirectUrl: url }} />);
  fireEvent.press(screen.getByText('Complete'));
  expect(mockNavigate).toHaveBeenLastCalledWith('WithdrawalGate', { url });
  screen.rerender(<WithdrawalCard data={{ ...pending, redirectUrl: url, status: 'PROCESSING' }} />);
  expect(screen.queryByText('Complete')).toBeNull();

  for (const other of [{ withdrawalId: null }, { withdrawalId: 'tx-1' }, { status: 'APPROVED' }]) {
    screen.rerender(<WithdrawalCard data={{ ...pending, ...other }} />);
    expect(screen.queryByText('Cancel')).toBeNull();
  }
});
