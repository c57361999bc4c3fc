import { DocumentsScreen, PdfViewerScreen } from '@/features/documents';
import { NavigationHeader } from '@/features/header';
import { HelpCenterScreen, HelpCenterSubsectionScreen } from '@/features/help-center';
import { MenuScreen } from '@/features/menu';
import { PaymentMethodsScreen } from '@/features/payment-form';
import { useTranslation } from '@/shared/i18n';
import { type MenuStackParamList, MenuStackRoutes } from '../routes';
import { createStackNavigator } from './createStackNavigator';
import { ProfileStackNavigator } from './ProfileStackNavigator';

const Stack = createStackNavigator<MenuStackParamList>();

export function MenuStackNavigator() {
  const { t } = useTranslation('navigation');
  return (
    <Stack.Navigator screenOptions={{ header: () => <NavigationHeader /> }}>
      <Stack.Screen name={MenuStackRoutes.Menu} component={MenuScreen} options={{ title: t('menu') }} />
      <Stack.Screen
        name={MenuStackRoutes.Profile}
        component={ProfileStackNavigator}
        options={{ headerShown: false }}
      />
      <Stack.Screen name={MenuStackRoutes.Documents} component={DocumentsScreen} />
      <Stack.Screen name={MenuStackRoutes.PDF} component={PdfViewerScreen} />
      <Stack.Screen name={MenuStackRoutes.PaymentMethods} component={PaymentMethodsScreen} />
      <Stack.Screen name={MenuStackRoutes.HelpCenter} component={HelpCenterScreen} />
      <Stack.Screen name={MenuStackRoutes.HelpCenterSubsections} component={HelpCenterSubsectionScreen} />
    </Stack.Navigator>
  );
}
