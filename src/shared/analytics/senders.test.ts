import { seam } from '@test/seam';
import * as senders from './index';

type Sender = (argument: string) => void;

/** Everything that sends exactly one event of its own, whatever is passed. */
const GENERAL = ['appMetricaLogEvent', 'sendFirebaseUserId', 'sendFirebaseWithdrawFieldClickEvent'];
const rows = Object.entries(senders as unknown as Record<string, Sender>).filter(
  ([name]) => name.startsWith('send') && !GENERAL.includes(name),
);

const eventsOf = (send: () => void) => {
  seam.state.events = [];
  send();
  return seam.state.events.filter(([, name]) => name !== 'user');
};

test('every sender sends one event under a name of its own that its service accepts', () => {
  const names = rows.map(([sender, send]) => {
    const events = eventsOf(() => send('value'));
    expect([sender, events.length]).toEqual([sender, 1]);
    const [service, name] = events[0] as (typeof events)[0];
    expect([sender, service]).toEqual([
      sender,
      sender.startsWith('sendAppMetrica') ? 'appMetrica' : 'firebase',
    ]);
    // Firebase drops names longer than 40 characters.
    expect(name).toMatch(
      service === 'appMetrica' ? /^am_[a-z_]+$/ : /^(?!am_|firebase_|ga_)[a-z][a-z0-9_]{0,39}$/,
    );
    return name;
  });
  expect(new Set(names).size).toBe(names.length);
});

test.each<[string, () => void, unknown[]]>([
  ['nothing to say', senders.sendFirebaseLoginStartedEvent, ['login_started']],
  [
    'a label',
    () => senders.sendFirebaseDepositMethodClickEvent('Card'),
    ['deposit_method_click', { eventLabel: 'Card' }],
  ],
  [
    'an empty label',
    () => senders.sendFirebaseWithdrawErrorEvent(''),
    ['withdraw_error', { eventLabel: '' }],
  ],
  ['a field', () => senders.sendFirebaseWithdrawFieldClickEvent('amount'), ['withdraw_amount_field_click']],
  ['a field without event', () => senders.sendFirebaseWithdrawFieldClickEvent('bankAccount'), []],
  ['a game', () => senders.sendAppMetricaGameOpenEvent('Plinko'), ['am_game_open', { game_name: 'Plinko' }]],
  [
    'a request that succeeded',
    () => senders.sendAppMetricaWithdrawRequestedSentEvent('success'),
    ['am_withdraw_requested_sent', { success: true }],
  ],
  [
    'a failure with a reason',
    () => senders.sendAppMetricaWithdrawRequestedSentEvent('failed', 'limit'),
    ['am_withdraw_requested_sent', { failed: 'limit' }],
  ],
  [
    'a failure without',
    () => senders.sendAppMetricaWithdrawRequestedSentEvent('failed', ''),
    ['am_withdraw_requested_sent', { failed: true }],
  ],
])('what an event carries: %s', (_, send, [name, details]) => {
  expect(eventsOf(send).map(([, ...event]) => event)).toEqual(
    name === undefined ? [] : [details === undefined ? [name] : [name, details]],
  );
});

test('Firebase events name the player from the first profile to the sign-out', () => {
  senders.setAnalyticsPlayerId(7);
  senders.sendFirebaseUserId(7);
  senders.sendFirebaseRecoveryViewEvent();
  senders.sendFirebaseDepositMethodClickEvent('Card');
  senders.clearFirebaseAnalyticsIdentity();
  senders.sendFirebaseRecoveryViewEvent();
  expect(seam.state.events).toEqual([
    ['firebase', 'user', '7'],
    ['firebase', 'recovery_view', { playerid: '7' }],
    ['firebase', 'deposit_method_click', { eventLabel: 'Card', playerid: '7' }],
    ['firebase', 'user', null],
    ['firebase', 'recovery_view'],
  ]);
});

test('AppMetrica ties the sign-in and the sign-out event to the player', () => {
  senders.sendAppMetricaLoginEvent('7');
  senders.sendAppMetricaLogoutEvent();
  expect(seam.state.events).toEqual([
    ['appMetrica', 'user', '7'],
    ['appMetrica', 'am_login'],
    ['appMetrica', 'am_logout'],
    ['appMetrica', 'user'],
  ]);
});
