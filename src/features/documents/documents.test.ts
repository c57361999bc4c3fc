import { documentsOf, pdfNameOf } from './documents';

test.each([
  [false, false, 5, 'default'],
  [true, false, 5, 'kenya'],
  [false, true, 10, 'nigeria'],
  [true, true, 10, 'kenya'],
])(
  'a build for Kenya: %s, for Nigeria: %s lists %i documents, its terms from %s',
  (kenya, nigeria, count, market) => {
    const documents = documentsOf({ DOCUMENTS_URL: 'https://store', IS_KENYA: kenya, IS_NIGERIA: nigeria });
    expect(documents).toHaveLength(count);
    expect(documents[1]).toEqual({ title: 'terms', url: `https://store/${market}/terms.pdf` });
    expect(documents[5]?.url).toBe(nigeria ? 'https://store/nigeria/welcome-bonus.pdf' : undefined);
  },
);

test.each([
  ['https://store/docs/About%20Us.pdf', 'About%20Us'],
  ['https://store/docs/terms.pdf?download=1', undefined],
  ['https://store/docs/terms.PDF', undefined],
])('%s is called %s', (url, name) => expect(pdfNameOf(url)).toBe(name));
