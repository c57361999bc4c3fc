import { seam } from '@test/seam';
import { MainStackRoutes, rootNavigationRef } from '@/navigation/routes';
import { openPostAuthDestination } from './openPostAuthDestination';

test.each([
  ['orvane://promo/12', 'orvane://promo/12'],
  [' Orvane://promo/12 ', 'orvane://promo/12'],
  ['/promo/12', 'orvane://promo/12'],
  ['https://site.example/welcome', 'https://site.example/welcome'],
  ['orvane://nowhere/at/all', undefined],
  ['javascript:alert(1)', undefined],
  ['unopenable://x', undefined],
  ['  ', undefined],
  [null, undefined],
])('after a registration the link %j opens %s', async (link, opened) => {
  jest.spyOn(rootNavigationRef, 'isReady').mockReturnValue(true);
  const navigate = jest.spyOn(rootNavigationRef, 'navigate').mockReturnValue();
  navigate.mockClear();
  seam.state.unopenable.add('unopenable://x');
  await openPostAuthDestination(link);
  expect(seam.state.openedUrls).toEqual(opened ? [opened] : []);
  expect(navigate.mock.calls).toEqual(opened ? [] : [[MainStackRoutes.Deposit]]);
});
