import { seam } from '@test/seam';
import { apolloClient } from '@/shared/api';
import { BANNER_CACHE_EXPIRATION_TIME as LIFE, useBannerStore } from '.';

const query = jest.spyOn(apolloClient, 'query');
const banners = (...ids: string[]) => ids.map((id) => ({ id }));
const answer = (...ids: string[]) =>
  ({ data: { bannersPlacement: { bannersPlacement: { mainBanners: banners(...ids) } } } }) as never;
const initial = useBannerStore.getState();
const shown = () => useBannerStore.getState().mainBanners.map(({ id }) => id);

function store(text: string, age: number) {
  seam.state.stored.set('banner.settings', text);
  seam.state.stored.set('banner.timestamp', String(Date.now() - age));
}
const stored = JSON.stringify({ mainBanners: banners('stored'), lobbyBanners: [] });

beforeEach(() => {
  useBannerStore.setState(initial, true);
  query.mockReset().mockResolvedValue(answer('new'));
  jest.spyOn(console, 'error').mockImplementation();
});

test.each([
  ['nothing', () => {}, 1, 'new'],
  ['young banners', () => store(stored, LIFE - 1000), 0, 'stored'],
  ['old banners', () => store(stored, LIFE), 1, 'new'],
  ['banners of a clock that was ahead', () => store(stored, -2 * LIFE), 1, 'new'],
  ['a damaged text', () => store('{', 0), 1, 'new'],
])('with %s on the device', async (_, prepare, requests, result) => {
  prepare();
  await useBannerStore.getState().loadWithCache();
  expect(query).toHaveBeenCalledTimes(requests);
  expect(shown()).toEqual([result]);
  expect(useBannerStore.getState()).toMatchObject({ loading: false, error: false });
});

test('old banners stay when the server cannot be reached', async () => {
  store(stored, LIFE);
  query.mockRejectedValue(new TypeError('Network request failed'));
  await useBannerStore.getState().loadWithCache();
  expect(shown()).toEqual(['stored']);
  expect(useBannerStore.getState()).toMatchObject({ loading: false, error: true });
});
