import 'i18next';
import type enCatalogue from './catalogues/en.json';

declare module 'i18next' {
  interface CustomTypeOptions {
    resources: typeof enCatalogue;
  }
}
