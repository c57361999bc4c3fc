import { seam } from '@test/seam';
import { AppConfig } from '@/shared/config';
import { legalText, t } from '.';
import { CataloguePluralRules } from './pluralRules';

/** Starts the translations as the application does on such a device. */
function startOn(locales: string[]): typeof import('.') {
  seam.state.locales = locales;
  jest.resetModules();
  return require('.');
}

test.each([
  ['en-GB', 'en', 'Deposit'],
  ['es-419', 'es', 'Depositar'],
  ['pl-PL', 'pl', 'Wpłać depozyt'],
  ['ru-UA', 'ru', 'Пополнить'],
  ['sr-Cyrl-RS', 'sr', 'Uplata'],
  ['de', 'de', 'Deposit'],
  ['hr-HR', 'hr', 'Deposit'],
])('a device set to %s has the language "%s" and reads "%s"', (tag, language, text) => {
  const i18n = startOn([tag, 'pl-PL']);
  expect([i18n.deviceLanguage, i18n.deviceLanguageShortCode]).toEqual([tag, language]);
  expect(i18n.t('header:deposit')).toBe(text);
});

test('a device that names no language reads English', () => {
  expect(startOn([]).t('header:deposit')).toBe('Deposit');
});

test('inserted values are shown as they are', () => {
  expect(t('gameSearchScreen:resultsFor', { text: '<b>&' })).toContain('<b>&');
});

test.each(['en', 'es', 'pl', 'ru', 'sr'])('plural rules of %s without the engine’s own', (language) => {
  const ours = new CataloguePluralRules(`${language}-XX`);
  const engines = new Intl.PluralRules(language);
  const counts = [...Array(200).keys(), 1_000_000, 1_000_021];
  expect(counts.map((count) => ours.select(count))).toEqual(counts.map((count) => engines.select(count)));
});

test('plural texts follow the count', () => {
  const { t: polish } = startOn(['pl-PL']);
  const texts = [1, 2, 5].map((count) => polish('passwordInput:minLengthError', { count }));
  expect(texts).toEqual(['Co najmniej 1 znak', 'Co najmniej 2 znaki', 'Co najmniej 5 znaków']);
});

test('a licence statement contains only what the build configures', () => {
  expect(legalText('indiaLicence')).toBe('');
  jest.replaceProperty(AppConfig, 'LICENCE_HOLDER', 'Holder Ltd (1234)');
  jest.replaceProperty(AppConfig, 'LICENCE_ADDRESS', '1 Main Street');
  expect(legalText('indiaLicence')).toBe(
    'ORVANE is owned and operated by Holder Ltd (1234), registered address: 1 Main Street.',
  );
  jest.restoreAllMocks();
});
