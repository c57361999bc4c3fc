export { AuthStackNavigator } from './stacks/AuthStackNavigator';
export { MainStackNavigator } from './stacks/MainStackNavigator';
export { MenuStackNavigator } from './stacks/MenuStackNavigator';
export { DepositStackNavigator, SearchStackNavigator } from './stacks/placeholderStacks';
export { TabBarNavigator } from './tab-bar/TabBarNavigator';
