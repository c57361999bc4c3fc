import { act, renderHook } from '@testing-library/react-native';
import { type Profile, useProfile } from '@/entities/profile';
import { useBalanceEmptyModal } from './useBalanceEmptyModal';

const mockFunds = { hasUsableBonus: false, hasFreeSpins: false, resolved: true };
const mockNavigate = jest.fn();
jest.mock('@/entities/bonus', () => ({ useGamePlayableFunds: () => ({ ...mockFunds }) }));
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => ({ navigate: mockNavigate }),
}));

const setBalance = (amount: number | null) =>
  act(() => useProfile.setState({ profile: { balance: { amount } } as Profile }));
const reload = jest.fn(async () => true);
const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

function play() {
  const { result } = renderHook(() => useBalanceEmptyModal(true, 7, false));
  return result;
}

beforeEach(() => {
  jest.useFakeTimers();
  reload.mockReset().mockResolvedValue(true);
  Object.assign(mockFunds, { hasUsableBonus: false, hasFreeSpins: false, resolved: true });
  useProfile.setState({ profile: null, loadProfileInBackground: reload });
});

test('shows for money that is really gone, once for each time', async () => {
  const prompt = play();
  setBalance(0);
  await wait(1_999);
  expect(prompt.current.isVisible).toBe(false);
  await wait(1);
  expect(prompt.current.isVisible).toBe(true);
  act(() => prompt.current.handleClose());
  await wait(10_000);
  expect(prompt.current.isVisible).toBe(false);

  setBalance(5);
  setBalance(0);
  await wait(2_000);
  expect(prompt.current.isVisible).toBe(true);
  act(() => prompt.current.handleDeposit());
  expect([prompt.current.isVisible, mockNavigate.mock.calls]).toEqual([false, [['DepositStack']]]);
});

const winning = async () => {
  useProfile.setState({ profile: { balance: { amount: 3 } } as Profile });
  return true;
};

test.each<[string, { balance?: null; funds?: Partial<typeof mockFunds>; answer?: () => Promise<boolean> }]>([
  ['a balance that nobody knows', { balance: null }],
  ['a win on its way', { answer: winning }],
  ['a server that does not confirm it', { answer: async () => false }],
  ['a bonus that still plays here', { funds: { hasUsableBonus: true } }],
  ['free spins for the game', { funds: { hasFreeSpins: true } }],
  ['bonuses that are not known yet', { funds: { resolved: false } }],
])('stays away for %s', async (_, { balance = 0, funds, answer }) => {
  Object.assign(mockFunds, funds);
  if (answer) reload.mockImplementation(answer);
  const prompt = play();
  setBalance(balance);
  await wait(5_000);
  expect(prompt.current.isVisible).toBe(false);
});
