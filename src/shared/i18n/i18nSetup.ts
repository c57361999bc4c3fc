import i18next from 'i18next';
import { initReactI18next } from 'react-i18next';
import { deviceLanguage } from './deviceLanguage';
import { installPluralRules } from './pluralRules';

// Importing this module initialises the translations, before the first text is needed.
installPluralRules();

i18next.use(initReactI18next).init({
  lng: deviceLanguage,
  fallbackLng: 'en',
  // Evaluates only the catalogues that are used: `import` would load them all at start.
  resources: {
    get ru() {
      return require('./catalogues/ru.json');
    },
    get en() {
      return require('./catalogues/en.json');
    },
    get sr() {
      return require('./catalogues/sr.json');
    },
    get es() {
      return require('./catalogues/es.json');
    },
    get pl() {
      return require('./catalogues/pl.json');
    },
  },
  // Texts go into native text elements, not into markup.
  interpolation: { escapeValue: false },
});
