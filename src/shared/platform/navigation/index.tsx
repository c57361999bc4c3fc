// A .tsx file like the web version: Metro compares extensions before platforms.
export { NavigationContainer } from '@react-navigation/native';
