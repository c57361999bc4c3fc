import en from './catalogues/en.json';
import es from './catalogues/es.json';
import pl from './catalogues/pl.json';
import ru from './catalogues/ru.json';
import sr from './catalogues/sr.json';

/** Every text by its key path; anything that is neither text nor group fails here. */
function textsOf(group: object, path = ''): Record<string, string> {
  return Object.fromEntries(
    Object.entries(group).flatMap(([key, value]: [string, unknown]) => {
      const keyPath = `${path}${key}`;
      if (typeof value === 'string' && value !== '') return [[keyPath, value]];
      if (value === null || typeof value !== 'object' || Array.isArray(value))
        throw new Error(`${keyPath} holds no text`);
      return Object.entries(textsOf(value, `${keyPath}.`));
    }),
  );
}

const placeholdersOf = (text: string): string[] =>
  [...new Set(text.match(/\{\{.*?\}\}|\{\{|\}\}/g) ?? [])].sort();

const placeholders = (catalogue: object): Record<string, string[]> =>
  Object.fromEntries(Object.entries(textsOf(catalogue)).map(([key, text]) => [key, placeholdersOf(text)]));

test.each(Object.entries({ es, pl, ru, sr }))(
  'the %s catalogue has the keys, plural forms and placeholders of the English one',
  (_language, catalogue) => {
    expect(placeholders(catalogue)).toEqual(placeholders(en));
  },
);
