/**
 * In any order of changed methods, edits, and late lists, profiles and stored values: the casino receives what the
 * player saw when he pressed. `ORDERS=1000` tries more orders than each run has time for.
 */
import '@test/orders';
import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native';
import { createMoneyWorld } from '@test/moneyWorld';
import { createStackNavigator, renderScreen } from '@test/screens';
import { seam } from '@test/seam';
import { resetStores } from '@test/stores';
import { act, fireEvent, screen, within } from '@testing-library/react-native';
import fc from 'fast-check';
import { useProfile } from '@/entities/profile';
import { useAuth } from '@/entities/session';
import { WithdrawalRequestScreen } from '@/features/cashier';
import { PaymentMethodsScreen } from '@/features/payment-form';
import { MainStackRoutes, MenuStackRoutes, ProfileStackRoutes } from '@/navigation/routes';
import { apolloClient } from '@/shared/api';
import { COUNTRY_DATA } from '@/shared/lib/countries';
import { MARKETS } from '../../../sandbox/markets';
import { DepositStackNavigator } from './DepositStackNavigator';

const ORDERS = Number(process.env.ORDERS ?? 10);
const PLAYER = 'player@demo.test';
const CARDS = ['411111******1111', '555555******4444', '400000******0002'];
const LATE = ['DepositPaymentMethods', 'WithdrawalPaymentMethods', 'Profile'];

let navigation: NavigationProp<ParamListBase>;
function Start() {
  navigation = useNavigation<NavigationProp<ParamListBase>>();
  return null;
}

const ProfileStack = createStackNavigator();
const Profile = () => (
  <ProfileStack.Navigator screenOptions={{ headerShown: false }}>
    <ProfileStack.Screen name={ProfileStackRoutes.WithdrawalRequest} component={WithdrawalRequestScreen} />
    <ProfileStack.Screen name={ProfileStackRoutes.Withdrawal} component={() => null} />
  </ProfileStack.Navigator>
);

const FLOWS = {
  deposit: { route: MainStackRoutes.Deposit, countries: ['IN', 'NG', 'AU', 'PL', 'AR', 'CO', 'RS'] },
  withdrawal: { route: 'Profile', countries: ['IN', 'KE', 'NG', 'PL', 'AR', 'CO', 'RS'] },
} as const;
type Flow = keyof typeof FLOWS;

/** Valid texts, by field. Some are sent in another form than they are typed in. */
const TEXTS: Readonly<Record<string, readonly string[]>> = {
  firstName: ['Tara', ' Mary Ann '],
  lastName: ['O’Neil', 'Rao'],
  dateOfBirth: ['17041991', '1991-04-18'],
  city: ['Pune', 'New Town'],
  street: ['Main St 5'],
  state: ['Victoria'],
  holderName: ['Tara Rao'],
  email: ['tara@rao.test'],
  upiId: ['tara@okbank'],
  mobileOperator: ['Airtel'],
  accountNumber: ['1234 5678 9012', '99998888777'],
  ifscCode: ['abcd0123456'],
  iban: ['PL12 3456 7890 1234 5678 9012 3456'],
  cbuCvu: ['1'.repeat(22)],
  cvu: ['2'.repeat(22)],
  cryptoWalletAddress: ['a'.repeat(30), 'b'.repeat(30)],
};
const POSTCODES: Readonly<Record<string, string>> = { AU: '3220', PL: '00-950', RS: '21 000' };
const DOCUMENTS: Readonly<Record<string, string>> = {
  PASSPORT: 'AB1234567',
  NIN: '12345678901',
  DRIVING_LICENSE: 'NGR1234567890',
  DNI: '12.345.678',
  CUIT: '20-12345678-9',
  CUIL: '20-12345678-9',
  CDI: '20-12345678-9',
};

const bare = (text: string) => text.replace(/[\s.+-]/g, '').replace('’', "'");
const pass = (ms: number) => act(async () => void (await jest.advanceTimersByTimeAsync(ms)));
const press = (testID: string) => act(async () => void fireEvent.press(screen.getByTestId(testID)));

/** There the fields that the profile fills are sent and not shown. */
const HIDES_PROFILE = new Set(['AU', 'RS']);

let players = 0;

async function start(flow: Flow, country: (typeof FLOWS)[Flow]['countries'][number]) {
  seam.reset();
  resetStores();
  await apolloClient.clearStore();
  const world = createMoneyWorld(country, LATE);
  const player = world.playerOf(PLAYER);
  const { unit } = MARKETS[country];
  // A new player, for whom nothing is stored.
  players += 1;
  player.user.id = players;
  player.user.balance.amount = 1000 * unit;
  const card = (index: number) => ({ ...player.bankCards[0], id: 90 + index, maskedPan: CARDS[index] });
  /** The values of what lists show under another name. */
  const values = new Map(COUNTRY_DATA.map(({ name, code }) => [name, code]));

  const arrive = async () => {
    for (let answer = 0; answer < 12; answer++) await act(async () => world.decide('answered'));
    await pass(50);
  };
  const open = async () => {
    const app = renderScreen({
      Start,
      [MainStackRoutes.Deposit]: DepositStackNavigator,
      Profile,
      [MenuStackRoutes.PaymentMethods]: PaymentMethodsScreen,
    });
    let isOpen = false;
    void app.then(() => (isOpen = true));
    while (!isOpen) {
      await new Promise((resolve) => setImmediate(resolve));
      await jest.advanceTimersByTimeAsync(100);
    }
    return app;
  };
  const goToForm = async () => {
    await act(async () => navigation.navigate(FLOWS[flow].route));
    await pass(50);
    await arrive();
  };
  let app = await open();
  const { accessToken, refreshToken } = world.signIn(PLAYER);
  await act(async () => void useAuth.getState().setTokenAfterAuth(accessToken, refreshToken));
  await arrive();
  await goToForm();

  const fields = () => screen.queryAllByTestId(/^payment\.field\.\w+(\.docId)?$/);
  const isChoice = (field: ReturnType<typeof fields>[number]) =>
    field.props.role === 'combobox' || field.props.accessibilityRole === 'combobox';
  const standsIn = (field: ReturnType<typeof fields>[number]): string => {
    if (!isChoice(field)) return field.props.value;
    const [, label = ''] = /^[^:]*: (.*)$/.exec(field.props.accessibilityLabel) ?? [];
    return values.get(label) ?? label;
  };

  /** Number, code and holder of the bank account that the money goes to. */
  const accountTexts = (): string[] => {
    const card = screen.queryByTestId('withdrawal.bankAccount.card');
    const texts = card ? within(card).getAllByText(/./) : [];
    return texts.map(({ props }) => String(props.children)).filter((text) => !text.includes(':'));
  };

  async function fill(index: number, variant: number) {
    const all = fields();
    const field = all[index % all.length];
    if (!field) return;
    const { testID } = field.props;
    const name = testID.split('.')[2] as string;
    if (testID.endsWith('.docId')) {
      const type = standsIn(screen.getByTestId('payment.field.playerIdentity'));
      await act(async () => void fireEvent.changeText(field, DOCUMENTS[type] ?? '1234567'));
    } else if (isChoice(field)) {
      if (field.props.accessibilityState?.disabled || field.props['aria-disabled']) return;
      await press(testID);
      const rows = screen.queryAllByTestId(new RegExp(`^${testID}\\.modal\\.item\\.`));
      const row = rows[variant % Math.max(rows.length, 1)];
      if (!row) return;
      const { children } = within(row).getByText(/./).props;
      values.set(children, row.props.testID.replace(`${testID}.modal.item.`, ''));
      await act(async () => void fireEvent.press(row));
    } else {
      const texts = name === 'postcode' ? [POSTCODES[country] ?? '1'] : TEXTS[name];
      if (texts) await act(async () => void fireEvent.changeText(field, texts[variant % texts.length]));
    }
    await pass(20);
  }

  return {
    arrive,
    fill,
    async choose(index: number) {
      if (!screen.queryByTestId(`${flow}.allMethods`)) return;
      await press(`${flow}.allMethods`);
      const rows = screen.getAllByTestId(/^paymentMethod\./);
      // One of them is the form's own row.
      await act(async () => void fireEvent.press(rows[1 + (index % (rows.length - 1))] as never));
      await pass(20);
    },
    askAnew: () => act(async () => void apolloClient.refetchQueries({ include: 'active' }).catch(() => {})),
    async changeProfile(firstName: string | null) {
      player.user.firstName = firstName;
      await act(async () => void useProfile.getState().loadProfileInBackground());
    },
    changeCards(count: number) {
      player.bankCards = CARDS.slice(0, count).map((_, index) => card(index)) as typeof player.bankCards;
    },
    async restart() {
      await app.unmountAsync();
      resetStores();
      app = await open();
      await act(
        async () =>
          void useAuth
            .getState()
            .initialLoad()
            .catch(() => {}),
      );
      await arrive();
      await goToForm();
    },
    /** Fills in what is missing and sends the form. True when the casino has received it. */
    async send(): Promise<boolean> {
      const count = world.ledger().length;
      await act(
        async () => void fireEvent.changeText(screen.getByTestId(`${flow}.amount`), String(50 * unit)),
      );
      for (let index = 0; index < fields().length; index++)
        if (!standsIn(fields()[index] as never)) await fill(index, index);
      const shown = [...fields().map(standsIn), ...accountTexts()]
        .map(bare)
        .filter((text) => text && text !== 'NEW_CARD' && text !== 'Newcard')
        .sort();
      const amount = Number(screen.getByTestId(`${flow}.amount`).props.value.replace(/\D/g, ''));
      if (screen.queryByTestId(`${flow}.termsAgreement.checkbox`))
        await press(`${flow}.termsAgreement.checkbox`);
      await press(`${flow}.submit`);
      await pass(1_000);
      const received = world.ledger()[count];
      if (!received) return false;
      expect(received.amount).toBe(amount * 100);
      const sent = Object.values(received.account).map(bare).filter(Boolean).sort();
      expect(HIDES_PROFILE.has(country) ? sent.filter((text) => shown.includes(text)) : sent).toEqual(shown);
      return true;
    },
    close: () => app.unmountAsync(),
  };
}

type Player = Awaited<ReturnType<typeof start>>;
type Step = readonly [name: string, act: (player: Player) => unknown];

const index = fc.nat({ max: 11 });
const step = fc.oneof(
  { weight: 3, arbitrary: index.map((n): Step => [`method ${n}`, (player) => player.choose(n)]) },
  {
    weight: 6,
    arbitrary: fc
      .tuple(index, index)
      .map(([n, variant]): Step => [`field ${n}: ${variant}`, (player) => player.fill(n, variant)]),
  },
  { weight: 2, arbitrary: fc.constant<Step>(['asks anew', (player) => player.askAnew()]) },
  { weight: 3, arbitrary: fc.constant<Step>(['answers arrive', (player) => player.arrive()]) },
  {
    weight: 2,
    arbitrary: fc
      .constantFrom('Diya', 'Isla', null)
      .map((name): Step => [`profile: ${name}`, (player) => player.changeProfile(name)]),
  },
  {
    weight: 1,
    arbitrary: fc.constantFrom(0, 1, 3).map((n): Step => [`${n} cards`, (player) => player.changeCards(n)]),
  },
);

const steps = fc.array(step, { maxLength: 6, size: 'max' });

const form = fc
  .constantFrom<Flow>('deposit', 'withdrawal')
  .chain((flow) => fc.tuple(fc.constant(flow), fc.constantFrom(...FLOWS[flow].countries)));

test(
  'what the casino receives is what the player saw',
  async () => {
    jest.useFakeTimers({ doNotFake: ['setImmediate', 'queueMicrotask', 'nextTick'] });
    jest.spyOn(console, 'warn').mockImplementation();
    jest.spyOn(console, 'error').mockImplementation();
    let forms = 0;
    let received = 0;
    await fc.assert(
      fc.asyncProperty(form, steps, steps, async ([flow, country], first, second) => {
        const player = await start(flow, country);
        for (const [, act] of first) await act(player);
        if (await player.send()) received += 1;
        // The next form starts with what is stored of this one.
        await player.restart();
        for (const [, act] of second) await act(player);
        if (await player.send()) received += 1;
        forms += 2;
        await player.close();
      }),
      { numRuns: ORDERS },
    );
    // Sometimes the last edit is one that the form refuses.
    expect(received).toBeGreaterThan(forms * 0.8);
  },
  120_000 + ORDERS * 10_000,
);
