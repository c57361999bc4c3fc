import '@test/orders';
import { CombinedGraphQLErrors } from '@apollo/client';
import { seam } from '@test/seam';
import fc from 'fast-check';
import { PaymentGatewayGraphQLErrorKey } from '@/shared/api';
import { type DepositEvent, noDeposits, stepDeposit } from './depositMachine';
import { isReferenceSent, isUnsure } from './depositViews';
import { readStoredDeposits, storeDeposits } from './storedDeposits';
import type { TransferEffect } from './transferMachine';

const { EXTERNAL_ID_ALREADY_USED, INVALID_EXTERNAL_ID } = PaymentGatewayGraphQLErrorKey;
const HOUR = 3_600_000;
const REFERENCES = ['FIRST', 'SECOND'] as const;

type Fate = 'answered' | 'lost' | 'cut' | 'invalid';

const refusal = (key: string) =>
  new CombinedGraphQLErrors({ errors: [{ message: '', extensions: { key } }] });

/** A player, his application and a casino that needs a while to count a transfer. */
class Order {
  state = noDeposits;
  now = HOUR;
  /** The references that the casino has of the present transfer, and whether it knows yet that one is open. */
  booked = new Set<string>();
  isCounted = false;
  request?: TransferEffect & { type: 'sendReference' };

  send(event: DepositEvent): void {
    const [state, effects] = stepDeposit(this.state, event);
    this.state = state;
    storeDeposits(state);
    for (const effect of effects) if (effect.type === 'sendReference') this.request = effect;
  }

  begin(isLeft = false): void {
    if (this.state.transfer) return;
    this.now += 1;
    const since = this.now;
    this.booked.clear();
    this.isCounted = false;
    this.send({ type: 'transferWanted', transfer: { since, methodId: 'hand', amount: '5000' } });
    if (isLeft) this.reopen();
    this.send({ type: 'transferAllowed', since });
    expect(!!this.state.transfer).toBe(!isLeft);
  }

  reopen(): void {
    this.send({ type: 'closed' });
    this.send({ type: 'opened', kept: readStoredDeposits(this.now), at: this.now });
  }

  /** The application is closed while a reference may be on its way. */
  restart(fate: Fate): void {
    const { request } = this;
    if (request) this.arrive(request, fate);
    this.request = undefined;
    this.state = noDeposits;
    this.send({ type: 'opened', kept: readStoredDeposits(this.now), at: this.now });
  }

  /** What the casino answers, unless the answer gets lost. */
  arrive({ since, input: { externalId }, isUnsure }: TransferEffect & { type: 'sendReference' }, fate: Fate) {
    if (isUnsure && this.isCounted) return { type: 'referenceArrived', since } as const;
    this.send({ type: 'referenceSent', since, reference: externalId });
    const refuse = (key: string) => ({ type: 'referenceRefused', since, failure: refusal(key) }) as const;
    if (fate === 'cut') return { type: 'referenceLost', since } as const;
    if (this.booked.has(externalId))
      return fate === 'lost' ? ({ type: 'referenceLost', since } as const) : refuse(EXTERNAL_ID_ALREADY_USED);
    if (fate === 'invalid') return refuse(INVALID_EXTERNAL_ID);
    this.booked.add(externalId);
    return { type: fate === 'lost' ? 'referenceLost' : 'referenceArrived', since } as const;
  }

  answer(fate: Fate): void {
    const { request } = this;
    if (!request) return;
    this.request = undefined;
    const hadIt = this.booked.has(request.input.externalId);
    this.send(this.arrive(request, fate));
    const { transfer } = this.state;
    // What the casino has is never called wrong: the player would pay a second time.
    if (hadIt) expect(transfer?.refusal).toBeUndefined();
    if (transfer?.place === 'arrived') expect(this.booked.size).toBeGreaterThan(0);
  }

  check(): void {
    const { state, booked } = this;
    const { transfer } = state;
    // The casino has his money, and nobody has told him: he is warned before he pays again, and not invited to.
    const isTold = !transfer || transfer.place === 'arrived';
    if (isTold || booked.size === 0) return;
    expect(isReferenceSent(state)).toBe(true);
    expect(isUnsure(state)).toBe(transfer.place !== 'sending');
  }
}

const MOVES: Record<string, (order: Order, index: number) => void> = {
  'begins a transfer': (order) => order.begin(),
  'leaves while the casino is asked': (order) => order.begin(true),
  'has paid': (order) => order.send({ type: 'transferMoved', place: 'confirm' }),
  'looks at the details again': (order) => order.send({ type: 'transferMoved', place: 'details' }),
  'chooses another method': (order) => {
    const isOpen =
      order.booked.size > 0 && !!order.state.transfer && order.state.transfer.place !== 'arrived';
    order.send({ type: 'transferDropped' });
    if (isOpen) expect(order.state.transfer).toBeDefined();
  },
  'sends a reference': (order, index) => {
    const externalId = REFERENCES[index] ?? REFERENCES[0];
    const input = { amount: 5, currency: 'INR', paymentMethod: 'hand', externalId };
    order.send({ type: 'referencePressed', input });
    // A second touch sends nothing.
    const { request } = order;
    order.send({ type: 'referencePressed', input });
    expect(order.request).toBe(request);
  },
  answered: (order) => order.answer('answered'),
  'answered too': (order) => order.answer('answered'),
  'its answer is lost': (order) => order.answer('lost'),
  'it is lost': (order) => order.answer('cut'),
  'it is wrong': (order) => order.answer('invalid'),
  'the casino has counted it': (order) => {
    order.isCounted = order.booked.size > 0;
  },
  'leaves and comes back': (order) => order.reopen(),
  'comes back an hour later': (order) => {
    order.now += HOUR;
    order.reopen();
  },
  'restarts the application': (order, index) => order.restart(index ? 'lost' : 'cut'),
};

test('in every order of events a transfer that the casino has is neither refused nor forgotten', () => {
  const move = fc.tuple(fc.constantFrom(...Object.keys(MOVES)), fc.nat({ max: 1 }));
  fc.assert(
    fc.property(fc.noBias(fc.array(move, { maxLength: 40, size: 'max' })), (moves) => {
      seam.state.stored.clear();
      const order = new Order();
      order.restart('cut');
      for (const [name, index] of [['begins a transfer', 0], ['has paid', 0], ...moves] as typeof moves) {
        MOVES[name]?.(order, index);
        order.check();
      }
    }),
    { numRuns: Number(process.env.ORDERS ?? 1_000) },
  );
});
