import type { WheelBand, WheelCampaign, WheelState } from './model';
import { resolveResultLink } from './resultLink';
import { getActiveWheel, getEligibleWheelId, getSpinButtonModel, getVisibleWheels } from './wheels';

const band = (id: string, position: number, more: object = {}) => ({
  ...{ id, position, externalId: id[0] ?? '', buttonTitle: `Spin ${id}`, buttonTitleAnimation: 'Good luck' },
  ...{ conditionText: 'Deposit first', sectors: [{ position: 2 }, null, { position: 1 }] },
  ...more,
});
const campaign = { wheels: [band('b1', 2), null, band('a1', 1)] } as unknown as WheelCampaign;
const state = (more: object) =>
  ({ status: 'ELIGIBLE', spinsRemaining: 1, resetAt: '2030-01-02T00:00:00Z', ...more }) as WheelState;
const now = Date.UTC(2030, 0, 1);

test.each([
  ['none', null, ['a1', 'b1']],
  ['a newer version of one', band('b2', 0), ['b2', 'a1']],
  ['one that the campaign no longer has', band('c1', 3), ['a1', 'b1', 'c1']],
])('the wheels of a player who is bound to %s', (_, lockedWheel, ids) => {
  const wheels = getVisibleWheels(campaign, state({ lockedWheel }));
  expect(wheels.map(({ id }) => id)).toEqual(ids);
  expect(wheels.map(({ sectors }) => sectors?.map(({ position }) => position))).toEqual(
    ids.map(() => [1, 2]),
  );
  expect(getActiveWheel(wheels, 'gone', 'b1')?.id).toBe(ids[0]);
  expect(getActiveWheel(wheels, null, ids[1] ?? '')?.id).toBe(ids[1]);
});

test.each([
  ['while it turns', {}, 'requesting', 'spinning', 'Good luck', null],
  ['with a spin', {}, 'idle', 'available', 'Spin a1', '1 spin'],
  ['after the last spin', { status: 'SPENT', spinsRemaining: 0 }, 'idle', 'countdown', '03:00:00', null],
  ['after its period', { resetAt: '2029-12-31T00:00:00Z' }, 'idle', 'countdown', '03:00:00', null],
  ['before a deposit', { status: 'LOCKED' }, 'idle', 'condition', 'Spin a1', 'Deposit first'],
] as const)('the button of a wheel %s', (_, more, phase, variant, label, hint) => {
  const own = state({ lockedWheelId: 'a1', ...more });
  const reading = { state: own, phase, countdown: '03:00:00', availableSpinsText: '1 spin', spinText: 'Go' };
  const eligibleWheelId = getEligibleWheelId(own, now);
  const disabled = variant === 'spinning' || variant === 'countdown';
  const modelOf = (wheel: object) =>
    getSpinButtonModel({ ...reading, eligibleWheelId, wheel: wheel as WheelBand });
  expect(modelOf(band('a1', 1))).toEqual({ variant, label, hint, disabled });
  const wordless = { buttonTitle: ' ', buttonTitleAnimation: null };
  expect(modelOf(band('a1', 1, wordless)).label).toBe(variant === 'countdown' ? label : 'Go');
});

test.each([
  [' /promo ', 'https://site.test', { kind: 'app', href: '/promo' }],
  [' ', ' HTTPS://site.test ', { kind: 'web', url: 'HTTPS://site.test' }],
  [null, '/promo', { kind: 'app', href: '/promo' }],
  [undefined, '', undefined],
])('a result with the links %p and %p leads to %p', (app, web, link) => {
  expect(resolveResultLink(app, web)).toEqual(link);
});
