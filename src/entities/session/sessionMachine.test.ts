import '@test/orders';
import fc from 'fast-check';
import {
  initialSession,
  type RefreshAttempt,
  type RefreshFailure,
  type SessionEffect,
  type SessionEvent,
  type SessionState,
  stepSession,
} from './sessionMachine';

const first = { accessToken: 'access-1', refreshToken: 'refresh-1' };
const second = { accessToken: 'access-2', refreshToken: 'refresh-2' };
const deviceId = 'device';

/**
 * Plays events, each created from the state and the effects so far. Returns the state with the last event's effects.
 */
function play(...events: (SessionEvent | ((state: SessionState, sent: RefreshAttempt[]) => SessionEvent))[]) {
  let state = initialSession;
  let effects: SessionEffect[] = [];
  const sent: RefreshAttempt[] = [];
  for (const event of events) {
    [state, effects] = stepSession(state, typeof event === 'function' ? event(state, sent) : event);
    for (const effect of effects) if (effect.type === 'sendRefresh') sent.push(effect.attempt);
  }
  return { state, effects, types: effects.map((effect) => effect.type) };
}

type Play = Parameters<typeof play>;
const signedIn: SessionEvent = { type: 'signedIn', pair: first, at: 0 };
const wanted = (at = 100): SessionEvent => ({ type: 'refreshWanted', trigger: 'proactive', deviceId, at });
const answered =
  (index: number, at = 200): Play[number] =>
  (_, sent) => ({ type: 'refreshAnswered', attempt: sent[index] as RefreshAttempt, pair: second, at });
const failed =
  (index: number, failure: RefreshFailure, at = 200): Play[number] =>
  (_, sent) => ({ type: 'refreshFailed', attempt: sent[index] as RefreshAttempt, failure, cause: 'why', at });
const paused: Play[number] = (state) => ({
  type: 'pauseEnded',
  attempt: state.refresh?.attempt as RefreshAttempt,
});
const transient: RefreshFailure = { kind: 'transient' };
/** A refresh that fails three times, beginning with the given request. */
const failedRun = (index: number, at: number): Play => [
  wanted(at),
  failed(index, transient, at),
  paused,
  failed(index + 1, transient, at),
  paused,
  failed(index + 2, transient, at),
];
const end = (status: string) => ({ type: 'endRefresh', result: { status } });

describe('who may refresh', () => {
  test.each<[string, Play, SessionEffect[] | object[]]>([
    ['nobody signed out', [wanted()], [end('skipped')]],
    ['nobody who is signing out', [signedIn, { type: 'logoutBegun' }, wanted()], [end('skipped')]],
    ['only one at a time', [signedIn, wanted(), wanted()], []],
    [
      'nobody in the cool-down',
      [signedIn, wanted(), failed(0, { kind: 'offline' }, 200), wanted(10_199)],
      [end('transient')],
    ],
    [
      'again after it',
      [signedIn, wanted(), failed(0, { kind: 'offline' }, 200), wanted(10_200)],
      [expect.objectContaining({ type: 'sendRefresh' })],
    ],
    [
      'not without a device id, which ends the session',
      [signedIn, { type: 'refreshWanted', trigger: 'reactive', deviceId: '', at: 0 }],
      [{ type: 'expireSession', reason: 'missing_device_id', trigger: 'reactive' }],
    ],
  ])('%s', (_, events, effects) => {
    expect(play(...events).effects).toEqual(effects);
  });
});

describe('an answer', () => {
  test('replaces the tokens, stores them and resolves all waiting callers', () => {
    const { state, effects } = play(signedIn, wanted(), answered(0, 300));
    expect(state).toMatchObject({ ...second, isAuth: true, epoch: 1, adoptedAt: 300, refresh: undefined });
    expect(effects).toEqual([
      { type: 'measureServerClock', accessToken: 'access-2' },
      { type: 'storePair' },
      end('success'),
    ]);
  });

  test.each<[string, Play, object]>([
    ['after a time-out, while the next request runs', [failed(0, transient), paused, answered(0)], second],
    [
      'after the refresh was given up',
      [failed(0, { kind: 'transient', retryAfterMs: 5_000 }), answered(0)],
      second,
    ],
    [
      'after a newer pair has come',
      [
        failed(0, transient),
        paused,
        answered(1),
        (_, sent) => ({
          type: 'refreshAnswered',
          attempt: sent[0] as RefreshAttempt,
          pair: { accessToken: 'x', refreshToken: 'y' },
          at: 0,
        }),
      ],
      second,
    ],
    [
      'after another player has signed in',
      [{ ...signedIn, pair: { accessToken: 'b', refreshToken: 'b' } }, answered(0)],
      { accessToken: 'b' },
    ],
    [
      'after the player has signed out',
      [{ type: 'signedOut' }, answered(0)],
      { isAuth: false, accessToken: undefined },
    ],
    ['after a logout has begun', [{ type: 'logoutBegun' }, answered(0)], first],
  ])('%s', (_, events, expected) => {
    const { state } = play(signedIn, wanted(), ...events);
    expect(state).toMatchObject({ ...expected, cooldownUntil: 0 });
  });
});

describe('a failure', () => {
  test('is retried after 500 and 1,500 ms, then postpones the refresh for ten seconds', () => {
    expect(play(signedIn, wanted(), failed(0, transient)).effects).toMatchObject([
      { type: 'pause', ms: 500 },
    ]);
    expect(
      play(signedIn, wanted(), failed(0, transient), paused, failed(1, transient)).effects,
    ).toMatchObject([{ type: 'pause', ms: 1_500 }]);
    const { state, types } = play(signedIn, ...failedRun(0, 1_000));
    expect(types).toEqual(['reportDeferral', 'endRefresh']);
    expect(state).toMatchObject({ ...first, isAuth: true, cooldownUntil: 11_000, transientStreak: 1 });
  });

  test.each<[string, RefreshFailure, object]>([
    [
      'the server names a wait',
      { kind: 'transient', retryAfterMs: 5_000 },
      { cooldownUntil: 5_200, transientStreak: 1 },
    ],
    ['the wait is long', { kind: 'transient', retryAfterMs: 600_000 }, { cooldownUntil: 60_200 }],
    ['there is no network', { kind: 'offline' }, { cooldownUntil: 10_200, transientStreak: 0 }],
  ])('postpones the refresh at once when %s', (_, failure, expected) => {
    expect(play(signedIn, wanted(), failed(0, failure)).state).toMatchObject({ ...first, ...expected });
  });

  test('is reported as lasting the third time in a row, and only then', () => {
    const runs = [0, 1, 2, 3].map((run) => failedRun(run * 3, run * 20_000));
    const lasting = runs.map((_, index) => play(signedIn, ...runs.slice(0, index + 1).flat()).effects[0]);
    expect(lasting).toMatchObject([false, false, true, false].map((isLasting) => ({ isLasting })));
  });

  test('that is final ends the session', () => {
    const { effects } = play(signedIn, wanted(), failed(0, { kind: 'terminal', reason: 'token_mismatch' }));
    expect(effects).toEqual([
      { type: 'expireSession', reason: 'token_mismatch', trigger: 'proactive', cause: 'why' },
    ]);
  });
});

describe('a refusal of a repeated request', () => {
  const refused: RefreshFailure = { kind: 'terminal', reason: 'token_mismatch' };
  const delayed: RefreshFailure = { kind: 'delayed' };
  const repeated: Play = [signedIn, wanted(), failed(0, delayed), paused];
  const expiry = [expect.objectContaining({ type: 'expireSession', reason: 'token_mismatch' })];

  test.each<[string, Play, object[]]>([
    ['waits for the first answer', [failed(1, refused)], []],
    ['is forgotten when the new tokens come', [failed(1, refused), answered(0)], [end('success')]],
    ['counts when the first answer is lost', [failed(1, refused), failed(0, transient)], expiry],
    ['counts when it was lost before', [failed(0, transient), failed(1, refused)], expiry],
    [
      'waits for the answer to an earlier refresh',
      [failed(1, { kind: 'offline' }), wanted(20_000), failed(2, refused)],
      [],
    ],
  ])('%s', (_, events, effects) => {
    expect(play(...repeated, ...events).effects.slice(-1)).toEqual(effects);
  });

  /** Takes each token once, at any time after it was sent; its answers arrive at any time, or never. */
  test('signs nobody out, in any order, while new tokens are on their way', () => {
    type Request = { attempt: RefreshAttempt; answer?: 'new tokens' | 'refusal' };
    const deeds = ['ask', 'take', 'answer', 'lose', 'delay', 'wait'] as const;
    const deed = fc.tuple(fc.constantFrom(...deeds), fc.nat(5));
    fc.assert(
      fc.property(fc.array(deed, { maxLength: 40, size: 'max' }), (steps) => {
        let state = initialSession;
        let at = 0;
        let pairs = 0;
        const used = new Set<string>();
        const requests: Request[] = [];
        const pauses: RefreshAttempt[] = [];
        const issue = () => {
          pairs += 1;
          return { accessToken: `access-${pairs}`, refreshToken: `refresh-${pairs}` };
        };
        const tell = (event: SessionEvent) => {
          const [next, effects] = stepSession(state, event);
          state = next;
          for (const effect of effects) {
            if (effect.type === 'sendRefresh') requests.push({ attempt: effect.attempt });
            if (effect.type === 'pause') pauses.push(effect.attempt);
            if (effect.type !== 'expireSession') continue;
            expect(requests.filter(({ answer }) => answer === 'new tokens')).toEqual([]);
            tell({ type: 'signedIn', pair: issue(), at });
          }
        };
        const fail = ({ attempt }: Request, failure: RefreshFailure) =>
          tell({ type: 'refreshFailed', attempt, failure, cause: 'why', at });
        const act = (what: (typeof deeds)[number], index: number) => {
          at += 20_000;
          if (what === 'ask') return tell({ type: 'refreshWanted', trigger: 'proactive', deviceId, at });
          const paused = what === 'wait' && pauses.shift();
          if (paused) tell({ type: 'pauseEnded', attempt: paused });
          const request = requests[index % requests.length];
          if (!request || what === 'wait') return;
          const { attempt, answer } = request;
          if (what === 'delay') return fail(request, delayed);
          if (what === 'take') {
            request.answer ??= used.has(attempt.refreshToken) ? 'refusal' : 'new tokens';
            used.add(attempt.refreshToken);
          } else if (what === 'lose' || answer) {
            requests.splice(requests.indexOf(request), 1);
            if (what === 'lose') fail(request, transient);
            else if (answer === 'refusal') fail(request, refused);
            else tell({ type: 'refreshAnswered', attempt, pair: issue(), at });
          }
        };
        tell({ type: 'signedIn', pair: issue(), at });
        for (const [what, index] of steps) act(what, index);
        while (requests.length + pauses.length > 0) {
          act('wait', 0);
          act('lose', 0);
        }
        // Nobody waits for ever.
        expect(state.refresh).toBeUndefined();
      }),
      { numRuns: 2_000 },
    );
  });
});

describe('the stored pair', () => {
  test.each<[string, Play, object]>([
    ['signs in', [], { ...first, isAuth: true, epoch: 0, adoptedAt: undefined }],
    ['comes too late after a sign-in', [{ ...signedIn, pair: second }], { ...second, epoch: 1 }],
    ['comes too late after a sign-out', [{ type: 'signedOut' }], { isAuth: false, epoch: 1 }],
  ])('%s', (_, events, expected) => {
    const restored: SessionEvent = { type: 'restored', pair: first, epoch: 0 };
    expect(play(...events, restored).state).toMatchObject({ ...expected, isTokenKnown: true });
  });

  test('does not replace the newer tokens of a running session', () => {
    const restored: SessionEvent = { type: 'restored', pair: first, epoch: 1 };
    expect(play(signedIn, wanted(), answered(0), restored).state).toMatchObject(second);
  });
});

test('a new session resolves callers that waited for the old one', () => {
  expect(play(signedIn, wanted(), signedIn).effects[0]).toEqual(end('skipped'));
  expect(play(signedIn, wanted(), { type: 'signedOut' }).effects[0]).toEqual(end('skipped'));
});
