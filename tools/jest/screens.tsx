export { createStackNavigator } from '@/navigation/stacks/createStackNavigator';
