import { NavigationHeader } from '@/features/header';
import { PersonalAreaScreen } from '@/features/profile';
import { type PersonalAreaStackParamList, PersonalAreaStackRoutes } from '../routes';
import { createStackNavigator } from './createStackNavigator';

const Stack = createStackNavigator<PersonalAreaStackParamList>();

export const PersonalAreaStackNavigator = () => (
  <Stack.Navigator screenOptions={{ header: () => <NavigationHeader hideKycDuplicateAlert /> }}>
    <Stack.Screen name={PersonalAreaStackRoutes.PersonalArea} component={PersonalAreaScreen} />
  </Stack.Navigator>
);
