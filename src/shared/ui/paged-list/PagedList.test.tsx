import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { SkeletonProvider } from '../skeleton';
import { PagedList } from './PagedList';
import type { Pages } from './useNextPage';

const answers: { resolve: () => void; reject: (error: Error) => void }[] = [];
const loadNextPage = jest.fn(() => new Promise<void>((resolve, reject) => answers.push({ resolve, reject })));

const list = (listId: string) => {
  const pages: Pages<string> = {
    ...{ listId, data: [`${listId} 1`, `${listId} 2`], loading: false, hasNextPage: true },
    ...{ refetch: async () => {}, loadNextPage },
  };
  return (
    <SkeletonProvider>
      <PagedList pages={pages} keyOf={String} renderItem={(item) => <Text>{item}</Text>} testID="list" />
    </SkeletonProvider>
  );
};
/** Re-rendered at its end, the list loads more. */
const reachEnd = () => act(async () => screen.rerender(list('bets')));
const answer = (end: (request: (typeof answers)[number]) => void) =>
  act(async () => end(answers.shift() as (typeof answers)[number]));

test('a page loads once; a failed one waits for the player, and does not affect another list', async () => {
  render(list('bets'));
  expect(screen.getByText('bets 1')).toBeTruthy();
  await reachEnd();
  expect(loadNextPage).toHaveBeenCalledTimes(1);

  await answer(({ reject }) => reject(new Error('no network')));
  await reachEnd();
  expect(loadNextPage).toHaveBeenCalledTimes(1);
  fireEvent.press(screen.getByTestId('list.nextPage.retry'));
  expect(loadNextPage).toHaveBeenCalledTimes(2);
  await answer(({ reject }) => reject(new Error('no network')));

  screen.rerender(list('wins'));
  expect(screen.queryByTestId('list.nextPage.retry')).toBeNull();
});
