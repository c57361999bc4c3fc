import { renderHook } from '@testing-library/react-native';
import { COLORS } from '@/shared/ui';
import { useTransactionsLocales } from './useTransactionsLocales';

jest.mock('@/entities/profile', () => ({ useCurrency: () => 'KES' }));

const { Success, Warning, Primary } = COLORS.Text;

test.each<[type: string, status: string | null, amount: number | null, told: string[], color: string]>([
  ['DEPOSIT', 'APPROVED', 100, ['Deposit', 'Approved', 'KES 100.00'], Success],
  ['WITHDRAWAL', 'APPROVED', 100, ['Withdrawal', 'Processing', '- KES 100.00'], Warning],
  ['WITHDRAWAL', 'CANCELED', 100, ['Withdrawal', 'Cancelled', '- KES 100.00'], Primary],
  ['WITHDRAWAL', 'PROCESSING', null, ['Withdrawal', 'Processing', ''], Warning],
  ['BETWIN', 'COMPLETED', 25, ['Win', 'Completed', 'KES 25.00'], Success],
  ['BETWIN', 'COMPLETED', -25, ['Bet', 'Completed', 'KES 25.00'], Success],
  ['WINNING', 'success', 0, ['Lose', 'Completed', 'KES 0.00'], Success],
  ['BET', 'ROLLBACKED', -20, ['Bet', 'Completed', 'KES 20.00'], Success],
  ['DEPOSIT', 'ROLLBACKED', 20, ['Deposit', 'Completed', '- KES 20.00'], Success],
  ['BONUS', 'PENDING', 5, ['Bonus', 'Completed', 'KES 5.00'], Warning],
  ['CHARGE', 'REJECTED', 5, ['Other', 'Rejected', '- KES 5.00'], Primary],
  ['REFUND', null, 5, ['Adjustment', 'Pending', 'KES 5.00'], Warning],
])('%s, %s, %s', (type, status, amount, told, color) => {
  const { current } = renderHook(useTransactionsLocales).result;
  expect([
    current.getTypeLocale(type, amount),
    current.getStatusLocale(status, type),
    current.getAmountLocale(type, amount, status).replace(/\s/g, ' '),
  ]).toEqual(told);
  expect(current.getStatusColor(status, type)).toBe(color);
});
