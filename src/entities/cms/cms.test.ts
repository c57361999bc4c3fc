import {
  getCategoryDisplayRows,
  getSectionLabel,
  isReservedRoute,
  isSectionPublished,
  isTickerSectionVisibleForDevice,
  normalizeDisplayMethod,
  parseBackgroundGradient,
  SECTION_PUBLICATION_END_ERROR,
  validateSectionPublicationEnd,
} from '.';

test.each<[unknown, number, number]>([
  ['4', 4, 1],
  [4, 1, 1],
  ['3', 3, 3],
  ['7', 1, 1],
  [undefined, 1, 1],
])('the display method %p is %i rows of a category, and %i in a tab', (method, rows, inTab) => {
  expect(getCategoryDisplayRows(method)).toBe(rows);
  expect(normalizeDisplayMethod(method)).toBe(inTab);
});

test.each([
  ['/', false],
  ['/games', false],
  ['/my-page', false],
  ['', true],
  ['/promo', true],
  ['/games/live', true],
])('the route %p is reserved: %p', (route, isReserved) => {
  expect(isReservedRoute(route)).toBe(isReserved);
});

test('a section is published from its start to its end, both included', () => {
  const [start, end] = ['2026-01-01T00:00:00Z', '2026-01-02T00:00:00Z'];
  const at = (time: string) =>
    isSectionPublished({ publicationStart: start, publicationEnd: end }, new Date(time));
  expect([at(start), at(end), at('2025-12-31T23:59:59Z'), at('2026-01-02T00:00:01Z')]).toEqual([
    true,
    true,
    false,
    false,
  ]);
  expect(isSectionPublished({ publicationStart: 'soon' })).toBe(true);
  expect(validateSectionPublicationEnd(start, start)).toBe(SECTION_PUBLICATION_END_ERROR);
  expect(validateSectionPublicationEnd(end, 'soon')).toBe(true);
});

test('a ticker without words is shown nowhere', () => {
  const ticker = { type: 'ticker', displayOnMobileApp: true, tickerText: 'News' };
  expect(isTickerSectionVisibleForDevice(ticker, 'mobile-app')).toBe(true);
  expect(isTickerSectionVisibleForDevice(ticker, 'desktop')).toBe(false);
  expect(isTickerSectionVisibleForDevice({ ...ticker, tickerText: '  ' }, 'mobile-app')).toBe(false);
});

test.each([
  ['linear-gradient(90deg, rgb(1, 2,3) 0%, rgb(255, 0, 16) 100%)', '#010203', '#ff0010'],
  ['linear-gradient(rgb(1, 2, 3))', '#010203', '#010203'],
  ['rgba(16, 32, 48, 0.5)', '#102030', '#102030'],
  ['rgb(1, 2)', '', ''],
  ['red', '', ''],
])('the colours of the background %p', (background, gradientStartColor, gradientEndColor) => {
  expect(parseBackgroundGradient(background)).toEqual({ gradientStartColor, gradientEndColor });
});

test('a type without a label keeps its own name', () => {
  expect([getSectionLabel('auth-form'), getSectionLabel('new-kind')]).toEqual([
    'Inline Registration Form',
    'new-kind',
  ]);
});
