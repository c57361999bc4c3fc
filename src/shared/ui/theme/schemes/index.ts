export { orvaneColorScheme } from './orvane';
export { quenzaColorScheme } from './quenza';
export { rumbo88ColorScheme } from './rumbo88';
export { tamsicColorScheme } from './tamsic';
