/*
 * Plays lists of deposit events through the pure `stepDeposit` and compares the resulting states,
 * as `depositViews` reads them, with what a player should see. The fixed tables come first, then
 * tests that send a state through `storeDeposits` and `readStoredDeposits` to imitate a restart.
 * The last test draws random moves and lets `Order` carry them out beside a small model of the
 * casino's books, against which the client's state is checked after each move. The store in
 * `seam.state.stored` outlives a single state, so a test that writes to it also decides what a
 * later read finds.
 */
import '@test/orders';
import { seam } from '@test/seam';
import fc from 'fast-check';
import {
  canPress,
  type Deposit,
  type DepositEffect,
  type DepositEvent,
  type DepositInput,
  type DepositState,
  getInHand,
  noDeposits,
  stepDeposit,
} from './depositMachine';
import {
  getFollowed,
  getKeptPage,
  getKeysAside,
  getNewAddress,
  getNews,
  getPresentKey,
  getProgress,
  getResult,
  isPending,
  isUnsure,
} from './depositViews';
import { readStoredDeposits, storeDeposits } from './storedDeposits';

const MINUTE = 60_000;
const HOUR = 60 * MINUTE;
const input: DepositInput = { amount: 1, currency: 'INR', paymentMethodId: 'any' };
const URL = 'https://pay.example/1';

/**
 * With the default `at` of 0 the deposit's age equals the `at` of a later `opened` event; a
 * negative `at` makes a deposit that is already old at 0.
 */
const press = (key = 'a', way: Deposit['way'] = 'page', at = 0): DepositEvent => ({
  type: 'pressed',
  key,
  way,
  input,
  at,
});
/**
 * The id contains the key, so that `Order.keyOf` can still recognise a deposit whose key has
 * changed in a restart.
 */
const accept = (key = 'a'): DepositEvent => ({ type: 'accepted', key, id: `id ${key}` });
const hear = (status: string | null, redirectUrl?: string, key = 'a'): DepositEvent => ({
  type: 'answered',
  key,
  status,
  redirectUrl,
});
const tell = (type: 'lost' | 'silent' | 'timeUp' | 'pageOpened' | 'pageLeft' | 'ledOutside', key = 'a') =>
  ({ type, key }) as const;
const claim = (how: 'success' | 'failure', key = 'a'): DepositEvent => ({ type: 'claimed', key, claim: how });

/**
 * The effects are replaced with every event, so the result holds those of the last event only. To
 * check the effects of one event, play it alone from a prepared `start`.
 */
function play(events: readonly DepositEvent[], start = noDeposits) {
  let state = start;
  let effects: DepositEffect[] = [];
  for (const event of events) [state, effects] = stepDeposit(state, event);
  return { state, effects };
}

/** What the player sees of his last deposit. */
function look(state: DepositState): string {
  // The order of these questions matters. A settled deposit can still have the place `elsewhere`,
  // so news must come before waiting; a deposit with a fresh address also counts as progress, so
  // the address must come before `busy`.
  const news = getNews(state);
  if (news) return `told of ${news}`;
  if (isPending(state)) return `waits: ${getResult(state, getPresentKey(state))}`;
  if (getNewAddress(state)) return 'led to the page';
  if (getProgress(state)) return 'busy';
  if (getInHand(state)?.place === 'page') return 'page';
  return isUnsure(state) ? 'form, not known' : 'form';
}

/**
 * No step can be left out: `accepted` moves the deposit to `waiting`, only there is the address
 * kept, and `pageOpened` is ignored while the place is still `sending`.
 */
const onPage = [press(), accept(), hear('created', URL), tell('pageOpened')];
/**
 * A phone deposit goes from `sending` straight to `guided`, since it has no page to wait for.
 */
const onPhone = [press('a', 'phone'), accept()];

// Each row gives events from an empty state and the expected answer of `look`. For example, after
// `created` on the page, a claimed failure sets the place to `elsewhere` and clears `isAsked`;
// `silent` sets it again, and the claim against an open deposit gives `waits: unknown`. Without
// `silent` the result would be `asking`. In the row with `failed` and an address, the address is
// taken first and the status is not even stored.
test.each<[string, DepositEvent[], string]>([
  ['while the server looks for the page', [press(), accept(), hear('pending')], 'busy'],
  ['with an address, whatever the status says', [press(), accept(), hear('failed', URL)], 'led to the page'],
  ['with a status that nobody knows', [press(), accept(), hear('initiated')], 'busy'],
  [
    'and when the address comes then',
    [press(), accept(), hear('initiated'), hear('initiated', URL)],
    'led to the page',
  ],
  ['the same after a minute', [press(), accept(), hear('initiated'), tell('timeUp')], 'form, not known'],
  ['when the server never answers', [press(), accept(), tell('silent'), tell('timeUp')], 'form, not known'],
  ['when it failed before there was a page', [press(), accept(), hear('failed')], 'told of unpayable'],
  ['when the answer to the press got lost', [press(), tell('lost')], 'form, not known'],
  ['when it got lost on the way to his phone', [press('a', 'phone'), tell('lost')], 'waits: unknown'],
  ['when his phone asks him', onPhone, 'busy'],
  ['and when it has asked for a while', [...onPhone, hear('created'), tell('timeUp')], 'waits: running'],
  [
    'when the page fails and the server has the money',
    [...onPage, claim('failure'), hear('success')],
    'told of success',
  ],
  [
    'when the page fails and the server waits',
    [...onPage, claim('failure'), hear('created')],
    'waits: unknown',
  ],
  [
    'when the page fails and nobody answers',
    [...onPage, hear('created'), claim('failure'), tell('silent')],
    'waits: unknown',
  ],
  [
    'when the page succeeds and the server waits',
    [...onPage, claim('success'), hear('created')],
    'waits: running',
  ],
  [
    'when a link says that it failed before he has paid',
    [...onPhone, hear('created'), claim('failure'), hear('created')],
    'waits: unknown',
  ],
  ['when only the link can tell', [press('a', 'phone'), tell('lost'), claim('failure')], 'told of failure'],
  ['while he is on the page, whatever the server says', [...onPage, hear('failed')], 'page'],
  ['when he comes back from it then', [...onPage, hear('failed'), tell('pageLeft')], 'told of failure'],
  ['when he comes back from it and the server waits', [...onPage, tell('pageLeft')], 'form, not known'],
  [
    'when he comes back from it and his next press is refused',
    [...onPage, tell('pageLeft'), press('b'), { type: 'refused', key: 'b', failure: new Error() }],
    'form, not known',
  ],
  [
    'when an older answer comes late',
    [...onPage, claim('success'), hear('success'), hear('created')],
    'told of success',
  ],
])('a player sees the truth %s', (_, events, expected) => {
  expect(look(play(events).state)).toBe(expected);
});

test('a payment page is kept for the form that it was made for, until its deposit is settled', () => {
  const back = play([...onPage, tell('pageLeft')]).state;
  expect(getKeptPage(back)).toBe(URL);
  // Changing the form clears the address, but the deposit itself stays present and is still
  // followed.
  expect(getKeptPage(play([{ type: 'formChanged' }], back).state)).toBeUndefined();
  expect(getKeptPage(play([hear('failed')], back).state)).toBeUndefined();
  // Here the address is not cleared: the new deposit is simply the present one, and it has no page
  // to go back to.
  expect(getKeptPage(play([press('b')], back).state)).toBeUndefined();
});

test.each<[string, DepositEvent[]]>([
  ['who presses again', [...onPage, tell('pageLeft'), press('b'), accept('b')]],
  [
    'who comes back an hour after his press',
    [press(), accept(), { type: 'opened', kept: noDeposits, at: HOUR }],
  ],
])('for a player %s the earlier deposit is polled, and its money shown without a message', (_, events) => {
  // The screens must be open from the start, because with closed screens the present deposit would
  // count as aside too. In the second row the deposit is still `waiting` after an hour, longer
  // than its minute, so it stops being present but stays in the list.
  const { state } = play(events, { ...noDeposits, isOpen: true });
  expect(getKeysAside(state)).toEqual(['a']);
  // The address in this answer has no effect, since it is only taken for the present deposit; so
  // the status counts, even with an address beside it.
  const { state: settled, effects } = play([hear('success', URL)], state);
  expect(effects).toEqual([{ type: 'refreshPlayer', hasPaid: true }]);
  expect([look(settled), getKeysAside(settled)]).toEqual([look(state), []]);
});

// The limits are strict: an age of exactly one minute, 0 - (-MINUTE), already ends a wait for a
// page, and exactly 24 hours ends one for the phone.
test.each<[string, DepositEvent[], string]>([
  ['is still led to his page a moment later', [press(), accept()], 'led to the page'],
  ['finds his form a minute later', [press('a', 'page', -MINUTE), accept()], 'form'],
  ['finds none while his phone may ask him', [press('a', 'phone', -2 * HOUR)], 'busy'],
  ['finds one a day later', [press('a', 'phone', -24 * HOUR)], 'form'],
])('a player who left while his deposit was being made %s', (_, events, expected) => {
  // The answer arrives after the screens have closed. It is still recorded, and only `opened`
  // decides whether the deposit is too old to go on with.
  const left = play([...events, { type: 'closed' }, hear('created', URL)]).state;
  expect(look(play([{ type: 'opened', kept: noDeposits, at: 0 }], left).state)).toBe(expected);
});

test('an outcome waits a day for the player, however often the application starts, and then stands in the history', () => {
  let state = play([press('a', 'phone', 1), accept(), hear('success'), { type: 'closed' }]).state;
  // The day counts from the press at 1, not from the last start. If storing or reading renewed
  // that time, the deposit would outlive the final check.
  for (const hours of [9, 18, 23]) {
    storeDeposits(state);
    const at = hours * HOUR;
    state = play([{ type: 'opened', kept: readStoredDeposits(at), at }]).state;
    expect(getPresentKey(state)).toBeDefined();
  }
  storeDeposits(state);
  // The press was at 1, so this is an age of exactly one day, the first moment at which the
  // outcome is no longer shown.
  const at = 24 * HOUR + 1;
  expect(look(play([{ type: 'opened', kept: readStoredDeposits(at), at }]).state)).toBe('form');
});

test('after a restart the money of a deposit is followed before the player opens the deposit', () => {
  storeDeposits(play([...onPage, tell('pageLeft')]).state);
  const kept = readStoredDeposits(MINUTE);
  // `started` restores the deposits but leaves the screens closed, so even the present deposit is
  // among the keys aside.
  const { state } = play([{ type: 'started', kept, at: MINUTE }]);
  const [key = ''] = getKeysAside(state);
  const heard = play([hear('success', undefined, key)], state);
  expect(heard.effects).toEqual([{ type: 'refreshPlayer', hasPaid: true }]);
  // The outcome was heard for the present deposit and is therefore not marked as told. The empty
  // `kept` does no harm, because a state that has deposits ignores it.
  expect(look(play([{ type: 'opened', kept: noDeposits, at: MINUTE }], heard.state).state)).toBe(
    'told of success',
  );
});

test.each<[string, string, object]>([
  ['paid outside', '700001', { id: '700001', place: 'elsewhere' }],
  ['sent without an answer', '', { id: undefined, place: 'elsewhere' }],
  ['on its page', 'page:700001', { id: '700001', place: 'back' }],
])('a deposit stored by an earlier version %s is still read', (_, stored, expected) => {
  seam.state.stored.set('runningDeposit', stored);
  // The method's id has spaces of its own, so only the first two spaces separate the time, the
  // amount and the id.
  seam.state.stored.set('manualTransfer', '5 1500 deposit by hand');
  const state = readStoredDeposits(5);
  expect(getInHand(state)).toMatchObject(expected);
  expect(state.transfer).toMatchObject({ since: 5, amount: '1500', methodId: 'deposit by hand' });
});

test('a broken copy of a transfer asks for no amount that nobody has entered', () => {
  seam.state.stored.set('manualTransfer', '5 x deposit by hand');
  expect(readStoredDeposits(5).transfer).toBeUndefined();
});

test('a transfer keeps its amount and bonus over a restart, until the casino has its reference', () => {
  const transfer = {
    since: 5,
    methodId: 'hand',
    amount: '5000',
    bonus: { bonusChoice: 'WITHOUT_BONUS' },
  } as const;
  const { state } = play([
    { type: 'transferWanted', transfer },
    { type: 'transferAllowed', since: 5 },
  ]);
  storeDeposits(state);
  expect(readStoredDeposits(HOUR).transfer).toEqual({ ...transfer, place: 'details', lost: [] });
  // The screens were never opened in this state, and then a transfer that reaches `arrived` is
  // dropped at once.
  storeDeposits(play([{ type: 'referenceArrived', since: 5 }], state).state);
  expect(readStoredDeposits(HOUR).transfer).toBeUndefined();
});

/** A deposit in the casino's books, and what the client knows of it. */
type Booked = {
  way: Deposit['way'];
  /**
   * The truth at the server, which the client learns only from an answer. It leaves `created` once
   * and does not change after that.
   */
  status: 'created' | 'success' | 'failed';
  /**
   * The client has received the id, so it must not lose the deposit before the player has been
   * told.
   */
  isHeard: boolean;
  /**
   * The player has moved on to another deposit, so a form may be shown although this one can still
   * be paid.
   */
  isPutAside: boolean;
};

/**
 * Plays events that are possible in the present state. Each deposit that was ever made can appear in one, also a
 * finished one, or one of an earlier player.
 */
class Order {
  state = noDeposits;
  now = HOUR;
  /**
   * Counts touches, two for a press, so the first touches have the keys 1, 3, 5 and so on.
   */
  presses = 0;
  /** Requests on their way, and what has become of those that arrived. */
  sending: { key: string; way: Deposit['way'] }[] = [];
  booked = new Map<string, Booked>();
  /** Keys of the player who is signed in. */
  own = new Set<string>();
  /** Deposits whose end the player has seen. */
  told = new Set<string>();

  /**
   * Storing after every event lets a restart happen between any two of them.
   */
  send(event: DepositEvent): DepositEffect[] {
    const [state, effects] = stepDeposit(this.state, event);
    this.state = state;
    storeDeposits(state);
    return effects;
  }

  press(way: Deposit['way']): void {
    // Must be read before the touches are sent, since the first one changes the answer.
    const wasFree = canPress(this.state);
    const keys = [`${++this.presses}`, `${++this.presses}`];
    const made = keys.flatMap((key) => this.send(press(key, way, this.now)));
    // Two touches, one deposit; none while another one is under way.
    expect(made.filter(({ type }) => type === 'create')).toHaveLength(wasFree ? 1 : 0);
    if (!wasFree) return;
    for (const one of this.booked.values()) one.isPutAside = true;
    this.sending.push({ key: keys[0] as string, way });
    // Added at the press and not on arrival, because the deposit is in the state from the press on
    // and `check` asks whose it is.
    this.own.add(keys[0] as string);
  }

  arrive(fate: 'answered' | 'lost' | 'cut' | 'refused'): void {
    const request = this.sending.shift();
    if (!request) return;
    const { key, way } = request;
    if (fate === 'refused') return void this.send({ type: 'refused', key, failure: new Error() });
    // Must be read before the event is sent. By the time the request arrives, the player may have
    // turned to something else.
    const isPutAside = this.state.inHand !== key;
    // `lost` and `cut` look the same to the client. With `lost` the server has made the deposit
    // and only its answer is missing; with `cut` the request never reached it, so nothing is
    // booked.
    if (fate !== 'cut')
      this.booked.set(key, { way, status: 'created', isHeard: fate === 'answered', isPutAside });
    this.send(fate === 'answered' ? accept(key) : tell('lost', key));
  }

  restart(): void {
    // Answers to requests of the earlier run can no longer reach the client.
    this.sending = [];
    // The state must be empty, or `started` would keep it and ignore what the device has stored.
    this.state = noDeposits;
    this.open('started');
    this.open();
  }

  open(type: 'started' | 'opened' = 'opened'): void {
    this.send({ type, kept: readStoredDeposits(this.now), at: this.now });
  }

  /** The store and what is stored go with the session. */
  changePlayer(): void {
    // Requests on their way and the books are left as they are, so late answers about the earlier
    // player's deposits still come in and must leave no trace in the new state.
    this.state = noDeposits;
    this.own.clear();
    seam.state.stored.clear();
    this.open();
  }

  keyOf(deposit: Pick<Deposit, 'id' | 'key'>): string {
    // A deposit with the id `id 3` belongs to key 3, whatever its present key is. One without an
    // id has only its present key.
    return deposit.id?.replace('id ', '') ?? deposit.key;
  }

  /** A deposit's present key: after a restart the client assigns new ones. */
  present = (key: string) => this.state.deposits.find((one) => this.keyOf(one) === key)?.key ?? key;

  check(): void {
    const { state } = this;
    for (const deposit of state.deposits) {
      const key = this.keyOf(deposit);
      // A restored deposit without an id can't be traced to its first key, so its new `kept` key
      // is accepted.
      expect(deposit.key.startsWith('kept') || this.own.has(key)).toBe(true);
      const { status } = this.booked.get(key) ?? {};
      const result = getResult(state, deposit.key);
      // Without an id the result may rest on a claim alone, which the books need not confirm.
      if (deposit.id && result === 'failure') expect(status).toBe('failed');
      if (deposit.id && result === 'success') expect(status).toBe('success');
    }
    // Collected before the loop below, so that a deposit whose end was seen in this very move is
    // already excused there.
    for (const { isTold, ...deposit } of state.deposits) if (isTold) this.told.add(this.keyOf(deposit));
    const known = state.deposits.map((deposit) => this.keyOf(deposit));
    for (const key of this.own) {
      const deposit = this.booked.get(key);
      if (!deposit || this.told.has(key)) continue;
      if (deposit.isHeard) expect(known).toContain(key);
      // A player who may be asked for money on his phone sees no form, unless he has asked for one.
      if (deposit.way === 'phone' && !deposit.isPutAside) expect(canPress(state)).toBe(false);
    }
    // No spinner turns for ever.
    const waiting = getPresentKey(state);
    // A deposit with an address is left out, because running out of time does not end its wait:
    // the page is ready to open. The event is played on the side and does not change the order's
    // own state.
    if (waiting && !getNewAddress(state))
      expect(getProgress(play([tell('timeUp', waiting)], state).state)).toBeUndefined();
  }
}

type Move = (order: Order, key: string) => unknown;
/**
 * Moves name a deposit by its first key; this translates it to the present one just before the
 * event is sent.
 */
const on =
  (event: (key: string) => DepositEvent): Move =>
  (order, key) =>
    order.send(event(order.present(key)));

const MOVES: Record<string, Move> = {
  'presses for a page': (order) => order.press('page'),
  'presses for his phone': (order) => order.press('phone'),
  // Listed twice under two names, so that an answer is drawn twice as often as each of the other
  // fates.
  answered: (order) => order.arrive('answered'),
  'answered too': (order) => order.arrive('answered'),
  lost: (order) => order.arrive('lost'),
  cut: (order) => order.arrive('cut'),
  refused: (order) => order.arrive('refused'),
  'has paid': ({ booked }, key) => {
    const one = booked.get(key);
    // Changes the books only. The client knows nothing of it until `the server tells` is drawn.
    if (one?.status === 'created') one.status = 'success';
  },
  'is turned down': ({ booked }, key) => {
    const one = booked.get(key);
    if (one?.status === 'created') one.status = 'failed';
  },
  'the server tells': (order, key) => {
    const one = order.booked.get(key);
    if (!one) return;
    const name = order.present(key);
    order.send(hear(one.status, one.way === 'page' ? URL : undefined, name));
    // The present deposit is excepted: while it waits for its page, the address in the answer
    // outweighs the final status, and it goes on being followed.
    if (one.status !== 'created' && name !== order.state.inHand)
      expect(getFollowed(order.state)).not.toContainEqual(expect.objectContaining({ key: name }));
  },
  'the server tells an older state': (order, key) =>
    order.send(hear('pending', undefined, order.present(key))),
  'the server tells a word of its own': (order, key) =>
    order.send(hear('initiated', undefined, order.present(key))),
  'no answer': on((key) => tell('silent', key)),
  'time up': on((key) => tell('timeUp', key)),
  'opens the page': on((key) => tell('pageOpened', key)),
  'leaves the page': on((key) => tell('pageLeft', key)),
  'is led to another application': on((key) => tell('ledOutside', key)),
  'a page or link says success': on((key) => claim('success', key)),
  'a page or link says failure': on((key) => claim('failure', key)),
  'changes the form': on(() => ({ type: 'formChanged' })),
  'looks at the outcome': (order) => {
    const key = getPresentKey(order.state);
    if (key && getNews(order.state)) order.send({ type: 'outcomeShown', key });
  },
  'wants another deposit': (order) => {
    const key = getPresentKey(order.state);
    if (!key || !isPending(order.state)) return;
    // Before the event, since `check` allows a form beside an unfinished phone deposit only when
    // it has been put aside.
    for (const one of order.booked.values()) one.isPutAside = true;
    order.send({ type: 'anotherWanted', key });
  },
  'comes back after a minute': (order) => {
    order.now += MINUTE;
    order.open();
  },
  'comes back after an hour': (order) => {
    order.now += HOUR;
    order.open();
  },
  'comes back after a day': (order) => {
    order.now += 24 * HOUR;
    // A deposit this old is dropped from the state. An answer that arrived later would book it as
    // heard, and `check` would then miss it among the known ones.
    order.sending = [];
    order.open();
    expect(getPresentKey(order.state)).toBeUndefined();
    // Everything stands in the transaction history.
    for (const key of order.booked.keys()) order.told.add(key);
  },
  'restarts the application': (order) => order.restart(),
  'another player signs in': (order) => order.changePlayer(),
};

// Runs 1,000 random orders unless `ORDERS` sets another number. A failing one is reported by the
// names of its moves.
test('in every order of events no money disappears, doubles or is reported wrongly', () => {
  const move = fc.tuple(fc.constantFrom(...Object.keys(MOVES)), fc.nat({ max: 3 }));
  // Without bias and with the largest size, long orders are drawn as readily as short ones, up to
  // 40 moves.
  fc.assert(
    fc.property(fc.noBias(fc.array(move, { maxLength: 40, size: 'max' })), (moves) => {
      // The store survives from one run to the next, also while a failing order is being
      // shortened, so each run has to begin with an empty one.
      seam.state.stored.clear();
      const order = new Order();
      order.restart();
      for (const [name, back] of moves) {
        // Mostly the newest deposits are spoken of.
        const key = [...order.booked.keys()].at(-1 - back) ?? `${order.presses - 1}`;
        // With the books holding 1, 3 and 5, a `back` of 1 means key 3. A `back` of 3 finds
        // nothing and falls back to the first touch of the last press, which may still be
        // unanswered.
        MOVES[name]?.(order, key);
        order.check();
      }
    }),
    { numRuns: Number(process.env.ORDERS ?? 1_000) },
  );
});
