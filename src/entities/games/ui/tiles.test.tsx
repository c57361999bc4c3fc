import { fireEvent, render, screen } from '@testing-library/react-native';
import { useAuth } from '@/entities/session';
import { rootNavigationRef, usePendingLaunchStore } from '@/navigation/routes';
import { apolloClient } from '@/shared/api';
import type { GameV2 } from '../gameV2';
import { GameItem } from './GameItem';
import { CUSTOM_CATEGORY, GamesBlock, type GamesBlockProps } from './GamesBlock';

const navigate = jest.spyOn(rootNavigationRef, 'navigate').mockImplementation();
const game = (id: string, more?: Partial<GameV2>) =>
  ({ id, slug: id, name: id, demoAvailable: true, aggregator: 'st8', ...more }) as GameV2;
const press = (testID: string) => fireEvent.press(screen.getByTestId(testID));
const opened = () => navigate.mock.calls as unknown[];

beforeEach(() => {
  jest.spyOn(rootNavigationRef, 'isReady').mockReturnValue(true);
  navigate.mockClear();
});

/** The market's rule about demos, and whether a player is signed in. */
function begin(demoAvailability: string, isAuth: boolean) {
  const answer = { getAppConfig: { success: true, data: { demoAvailability } } };
  jest.spyOn(apolloClient, 'readQuery').mockReturnValue(answer as never);
  useAuth.setState({ isAuth });
}

test.each([
  ['unauth', false, 'st8', true],
  ['unauth', true, 'st8', false],
  ['always', true, 'st8', true],
  // Its launch knows no demo: it would play for the player's money.
  ['always', true, 'PekaPlay', false],
  ['always', false, 'pekaplay', true],
  ['never', false, 'st8', false],
])('demos for "%s", signed in %s, at %s: offered %s', (availability, isAuth, aggregator, isOffered) => {
  begin(availability, isAuth);
  render(<GameItem game={game('owl', { aggregator })} width={180} />);
  press('game-card.owl');
  expect(screen.queryByTestId('game-card.demo') !== null).toBe(isOffered);
  expect(opened()).toHaveLength(isOffered ? 0 : 1);
});

test('a visitor plays the demo at once, and the game itself after the sign-in', () => {
  begin('unauth', false);
  const owl = game('owl');
  const { rerender } = render(<GameItem game={owl} width={180} />);
  press('game-card.owl');
  press('game-card.demo');
  expect(opened()).toEqual([['Play', { game: owl, demo: true }]]);

  press('game-card.owl');
  // The list reuses the tile for another game: that one was not pressed.
  rerender(<GameItem game={game('fox')} width={180} />);
  expect(screen.queryByTestId('game-card.play')).toBeNull();
  rerender(<GameItem game={owl} width={180} />);
  press('game-card.play');
  expect(usePendingLaunchStore.getState().pendingGame).toBe(owl);
  expect(opened()[1]).toEqual(['AuthStack', { screen: 'Authorization' }]);
});

describe('the button of a block', () => {
  const expand = jest.fn();
  const handler = jest.fn();
  const games = [...'abcde'].map((id) => game(id));
  const show = (more: Partial<GamesBlockProps>) => {
    expand.mockClear();
    handler.mockClear();
    render(
      <GamesBlock
        games={games}
        title="Slots"
        titleTestID="block"
        buttonTop
        setExpandedHandler={expand}
        buttonHandler={handler}
        {...more}
      />,
    );
    press('block.show');
    return { expands: expand.mock.calls.length, handles: handler.mock.calls.length, opens: opened().length };
  };

  test.each([
    ['a provider', { providerName: 'Fox', categorySlug: 'slots' }, { expands: 0, handles: 0, opens: 1 }],
    ['no category', {}, { expands: 1, handles: 0, opens: 0 }],
    ['a list of its own', { categorySlug: CUSTOM_CATEGORY }, { expands: 1, handles: 0, opens: 0 }],
    ['a category and a handler', { categorySlug: 'slots' }, { expands: 0, handles: 1, opens: 0 }],
    ['a category', { categorySlug: 'slots', buttonHandler: undefined }, { expands: 0, handles: 0, opens: 1 }],
  ])('with %s', (_name, props, effect) => {
    expect(show(props)).toEqual(effect);
  });

  test('is there for more than four games; a row of the server counts those of its category', () => {
    const four = games.slice(1);
    const { rerender } = render(<GamesBlock games={four} total={30} titleTestID="block" buttonTop />);
    expect(screen.queryByTestId('block.show')).toBeNull();
    rerender(
      <GamesBlock games={four} total={30} titleTestID="block" buttonTop horizontal displayMethodRows={2} />,
    );
    expect(screen.getByText('Show 30')).toBeTruthy();
  });
});
