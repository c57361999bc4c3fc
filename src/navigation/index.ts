export { AuthStackNavigator } from './stacks/AuthStackNavigator';
export { DepositStackNavigator } from './stacks/DepositStackNavigator';
export { MainStackNavigator } from './stacks/MainStackNavigator';
export { MenuStackNavigator } from './stacks/MenuStackNavigator';
export { SearchStackNavigator } from './stacks/SearchStackNavigator';
export { TabBarNavigator } from './tab-bar/TabBarNavigator';
