import { seam } from '@test/seam';
import { addToastHost, hideToast, useToastStore } from '../toast/toastStore';
import { openAppLink, openExternalUrl } from './openLinks';

afterEach(hideToast);

test.each([
  ['/promo/12', ['orvane://promo/12']],
  ['  ', []],
  ['javascript:alert(1)', []],
  ['other://x', []],
])('the link %j opens %j', async (link, opened) => {
  seam.state.unopenable.add('other://x');
  await openAppLink(link);
  expect(seam.state.openedUrls).toEqual(opened);
});

test.each([
  ['upi://pay?account=1', 'upi', "Can't open app with scheme upi://"],
  ['pay/here', 'unknown', "Can't open app with scheme pay/here"],
])('the player learns that nothing opens %s, the report learns no address', async (url, scheme, text) => {
  const removeHost = addToastHost(Symbol('test'));
  seam.state.unopenable.add(url);
  expect(await openExternalUrl(url)).toBe(false);
  expect(useToastStore.getState().toast?.text).toBe(text);
  expect(seam.state.breadcrumbs).toEqual([
    { category: 'linking', message: 'Failed to open URL', level: 'warning', data: { scheme } },
  ]);
  removeHost();
});
