/**
 * Cardinal plural rules of the catalogues' languages, for engines without Intl.PluralRules.
 * A complete rule set with its locale matching costs a cheap phone tens of milliseconds at every
 * start; these rules for whole numbers are all that the texts need.
 */
type PluralRule = (n: number) => Intl.LDMLPluralRule;

/** 2 to 4, 22 to 24 … but not 12 to 14. */
const isFew = (n: number): boolean => n % 10 >= 2 && n % 10 <= 4 && !(n % 100 >= 12 && n % 100 <= 14);

/** 1, 21, 31 … but not 11. */
const endsInOne = (n: number): boolean => n % 10 === 1 && n % 100 !== 11;

const english: PluralRule = (n) => (n === 1 ? 'one' : 'other');

const RULES: Readonly<Record<string, PluralRule | undefined>> = {
  es: (n) => (n !== 0 && n % 1_000_000 === 0 ? 'many' : english(n)),
  pl: (n) => (n === 1 ? 'one' : isFew(n) ? 'few' : 'many'),
  ru: (n) => (endsInOne(n) ? 'one' : isFew(n) ? 'few' : 'many'),
  sr: (n) => (endsInOne(n) ? 'one' : isFew(n) ? 'few' : 'other'),
};

export class CataloguePluralRules {
  private readonly rule: PluralRule;

  constructor(locale: string) {
    this.rule = RULES[locale.split('-', 1).join()] ?? english;
  }

  select(n: number): Intl.LDMLPluralRule {
    return Number.isInteger(n) ? this.rule(Math.abs(n)) : 'other';
  }

  resolvedOptions(): { pluralCategories: Intl.LDMLPluralRule[] } {
    return { pluralCategories: ['one', 'few', 'many', 'other'] };
  }
}

export function installPluralRules(): void {
  if (typeof Intl.PluralRules === 'function') return;
  Object.defineProperty(Intl, 'PluralRules', {
    value: CataloguePluralRules,
    configurable: true,
    writable: true,
  });
}
