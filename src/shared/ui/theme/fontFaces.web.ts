import { Roboto_400Regular as regular } from '@expo-google-fonts/roboto/400Regular';
import { Roboto_400Regular_Italic as italic } from '@expo-google-fonts/roboto/400Regular_Italic';
import { Roboto_500Medium as medium } from '@expo-google-fonts/roboto/500Medium';
import { Roboto_700Bold as bold } from '@expo-google-fonts/roboto/700Bold';
import { Roboto_700Bold_Italic as boldItalic } from '@expo-google-fonts/roboto/700Bold_Italic';
import { Asset } from 'expo-asset';

// Each font under its own family name, as on the phone. The weights are ranges, so that the browser picks a font file
// and never fakes a weight. `block` hides texts until the font has loaded.
const face = (family: string, weight: string, file: number, more = '') =>
  `@font-face{font-family:"${family}";font-weight:${weight};font-display:block;${more}` +
  `src:url("${Asset.fromModule(file).uri}")}`;

const italics = 'font-style:italic;';

// Phones have flag emojis, desktop browsers often don't. A font face is added to the others of its family and
// weights.
const flags: number = require('country-flag-emoji-polyfill/dist/TwemojiCountryFlags.woff2');
const flagLetters = 'unicode-range:U+1F1E6-1F1FF;';

const sheet = document.createElement('style');
sheet.textContent = [
  face('Roboto-Regular', '100 499', regular),
  face('Roboto-Regular', '500 699', medium),
  face('Roboto-Regular', '700 900', bold),
  face('Roboto-Medium', '100 900', medium),
  face('Roboto-Bold', '100 900', bold),
  face('Roboto-Italic', '100 900', italic, italics),
  face('Roboto-BoldItalic', '100 900', boldItalic, italics),
  face('Roboto-Regular', '100 499', flags, flagLetters),
  face('Roboto-Regular', '500 699', flags, flagLetters),
].join('');
document.head.append(sheet);
