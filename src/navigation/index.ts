export { AuthStackNavigator } from './stacks/AuthStackNavigator';
export { MainStackNavigator } from './stacks/MainStackNavigator';
export { MenuStackNavigator } from './stacks/MenuStackNavigator';
export { DepositStackNavigator } from './stacks/placeholderStacks';
export { SearchStackNavigator } from './stacks/SearchStackNavigator';
export { TabBarNavigator } from './tab-bar/TabBarNavigator';
