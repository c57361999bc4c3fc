// Its ending is that of the browser's version: the bundler prefers an ending to a platform.
export { NavigationContainer } from '@react-navigation/native';
