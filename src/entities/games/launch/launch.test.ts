import { ApolloClient, ApolloLink, InMemoryCache } from '@apollo/client';
import { ApolloProvider } from '@apollo/client/react';
import { act, renderHook } from '@testing-library/react-native';
import { createElement, type ReactNode } from 'react';
import { Observable, type Subscriber } from 'rxjs';
import { useAuth } from '@/entities/session';
import { getLaunchAdapter } from './launchAdapters';
import { replaceUrlDomain } from './replaceUrlDomain';
import { useGameLaunch } from './useGameLaunch';

test.each([
  ['ALARO', { contentType: 'HTML', gameHtml: '<p>', gameUrl: 'u' }, { gameHtml: '<p>' }],
  ['alaro', { contentType: 'HTML', gameHtml: '', gameUrl: 'u' }, { gameUrl: 'u' }],
  ['alaro', { contentType: 'Redirect', gameHtml: '<p>', gameUrl: 'u' }, { gameUrl: 'u' }],
  ['alaro', null, {}],
])('%s reads %j', (aggregator, launchAlaroGame, page) => {
  expect(getLaunchAdapter(aggregator).extractResult({ launchAlaroGame })).toEqual(page);
});

test.each(['', null, undefined, 'unheard-of', 'constructor'])('%j is launched like st8', (aggregator) => {
  expect(getLaunchAdapter(aggregator)).toBe(getLaunchAdapter('ST8'));
});

test.each([
  ['https://me:pw@game.io:81/a/b?c=1&d#e', 'http://proxy.io:82/x?y', 'http://proxy.io:82/a/b?c=1&d#e'],
  ['https://game.io?c=1', 'https://proxy.io', 'https://proxy.io/?c=1'],
  ['https://game.io/a', '', 'https://game.io/a'],
  ['https://game.io/a', 'proxy.io', 'https://game.io/a'],
  ['about:blank', 'https://proxy.io', 'about:blank'],
])('%s over %s', (url, proxy, result) => {
  expect(replaceUrlDomain(url, proxy)).toBe(result);
});

describe('useGameLaunch', () => {
  const sent: { variables: object; answer: Subscriber<ApolloLink.Result> }[] = [];
  const link = new ApolloLink(
    ({ variables }) => new Observable((answer) => void sent.push({ variables, answer })),
  );
  const client = new ApolloClient({ cache: new InMemoryCache(), link });
  const wrapper = ({ children }: { children: ReactNode }) =>
    createElement(ApolloProvider, { client, children });
  const game = { externalId: 'code', aggregator: 'st8' };
  const start = (aggregator = 'st8') => renderHook(() => useGameLaunch(aggregator), { wrapper }).result;

  const answer = (index: number, data: object) =>
    act(async () => {
      sent[index]?.answer.next({ data } as ApolloLink.Result);
      sent[index]?.answer.complete();
    });
  const page = (gameUrl: string) => ({ getGameLaunch: { gameUrl } });

  beforeEach(() => {
    sent.length = 0;
    useAuth.setState({ isAuth: true, epoch: 1 });
  });

  test('the newest launch wins, and its page goes with the session', async () => {
    const launched = start();
    await act(async () => {
      void launched.current.launch({ game, currency: 'EUR', isDemo: false });
      void launched.current.launch({ game, currency: 'EUR', isDemo: true });
    });
    expect(sent[1]?.variables).toEqual({
      input: { currency: 'EUR', lang: 'eng', device: 'MOBILE', gameCode: 'code', mode: true },
    });
    await answer(1, page('https://games.example/second'));
    await answer(0, page('https://games.example/first'));
    expect(launched.current).toMatchObject({ gameUrl: 'https://games.example/second', loading: false });

    await act(async () => void launched.current.launch({ game, currency: 'EUR', isDemo: false }));
    act(() => useAuth.setState({ epoch: 2 }));
    await answer(2, page('https://games.example/of-the-player-who-has-gone'));
    expect(launched.current.gameUrl).toBeUndefined();
  });

  test('a demo is never launched where it would play for money', async () => {
    const launched = start('pekaplay');
    const demo = { game, currency: 'EUR', isDemo: true };
    await act(() => launched.current.launch(demo));
    expect([sent.length, launched.current.error]).toEqual([0, expect.any(Error)]);

    useAuth.setState({ isAuth: false });
    await act(async () => void launched.current.launch(demo));
    await answer(0, { launchPekaplayGame: 'https://games.example/demo' });
    expect(launched.current.gameUrl).toBe('https://games.example/demo');
  });
});
