import {
  getUrlHost,
  getUrlScheme,
  isDepositUrl,
  isGamesUrl,
  isSvgAddress,
  isWebViewSupportedUrl,
  normalizeAppLink,
} from './urls';

test.each([
  ['HTTPS://pay.example/a', true],
  ['Data:text/html,hi', true],
  ['blob:https://pay.example/1', true],
  ['intent://pay#Intent;end', false],
  ['tel:123', false],
  ['httpsx://a', false],
])('a web view loads %s itself: %s', (url, expected) => expect(isWebViewSupportedUrl(url)).toBe(expected));

test.each([
  ['https://site.example/deposit', true],
  ['https://site.example/deposit/', true],
  ['https://site.example/?deposit', true],
  ['https://site.example/deposit//', false],
  ['https://site.example/?deposit/', false],
  ['https://site.example/deposit?from=game', false],
  ['https://site.example/Deposit', false],
  ['https://game.example/play?cashier=https://site.example/deposit', false],
])('%s is the deposit page: %s', (url, expected) => expect(isDepositUrl(url)).toBe(expected));

test.each([
  ['https://site.example/games', true],
  ['https://site.example/games/', true],
  ['https://site.example/games/slots', false],
  ['https://game.example/play?lobby=https://site.example/games', false],
])('%s is the games page: %s', (url, expected) => expect(isGamesUrl(url)).toBe(expected));

test.each([
  ['https://user@Help.example:8443/a?b', 'help.example:8443'],
  ['no address', 'no address'],
  ['mailto:a@b.example', 'mailto:a@b.example'],
])('the host of %s is %s', (url, host) => expect(getUrlHost(url)).toBe(host));

test.each([
  ['UPI://pay?a=1', 'UPI'],
  ['example.com', undefined],
  ['1abc:x', undefined],
])('the scheme of %s is %s', (url, scheme) => expect(getUrlScheme(url)).toBe(scheme));

test.each([
  ['https://cdn.example/a.SVG?v=1', true],
  ['https://cdn.example/a.svg#x', false],
  ['https://cdn.example/a.svg.png', false],
])('%s is an SVG picture: %s', (url, expected) => expect(isSvgAddress(url)).toBe(expected));

test.each([
  [' /promo/12 ', 'orvane://promo/12'],
  ['///casino', 'orvane://casino'],
  ['/', 'orvane://'],
  ['[Bonus](/promo/12)', 'orvane://promo/12'],
  ['[Help]( /help-center/payments/ )', 'orvane://menu/helpCenter/payments'],
  ['[a](/promo/12) more', '[a](/promo/12) more'],
  ['[a](/page/x_(1))', 'orvane://page/x_(1)'],
  ['/help-center/', 'orvane://menu/helpCenter'],
  ['/help-center?topic=2', 'orvane://menu/helpCenter?topic=2'],
  ['/help-center/faq/limits#top', 'orvane://menu/helpCenter/faq/limits#top'],
  ['/help-centerx', 'orvane://help-centerx'],
  ['/Help-Center', 'orvane://Help-Center'],
  ['https://site.example/a', 'https://site.example/a'],
  ['promo/12', 'promo/12'],
  ['  ', ''],
])('the link %j opens %j', (link, expected) => expect(normalizeAppLink(link)).toBe(expected));
