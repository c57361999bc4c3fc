export { orvaneColorScheme } from './orvane';
