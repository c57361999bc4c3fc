import i18next from 'i18next';
import { initReactI18next } from 'react-i18next';
import enCatalogue from './catalogues/en.json';
import esCatalogue from './catalogues/es.json';
import plCatalogue from './catalogues/pl.json';
import ruCatalogue from './catalogues/ru.json';
import srCatalogue from './catalogues/sr.json';
import { deviceLanguage } from './deviceLanguage';
import { installPluralRules } from './pluralRules';

// Loading this module starts the translation runtime, before anything asks it for a text.
installPluralRules();

i18next.use(initReactI18next).init({
  lng: deviceLanguage,
  fallbackLng: 'en',
  // Behind getters, so that a start evaluates only the catalogues that it reads.
  resources: {
    get ru() {
      return ruCatalogue;
    },
    get en() {
      return enCatalogue;
    },
    get sr() {
      return srCatalogue;
    },
    get es() {
      return esCatalogue;
    },
    get pl() {
      return plCatalogue;
    },
  },
  // Texts go into native text elements, not into markup.
  interpolation: { escapeValue: false },
});
