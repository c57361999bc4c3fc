import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { type ProfileStackParamList, ProfileStackRoutes } from '@/navigation/routes';
import { useTranslation } from '@/shared/i18n';
import { Button, ButtonType } from '@/shared/ui';

export function LogoutButton() {
  const { t } = useTranslation('logoutButton');
  const navigation = useNavigation<NavigationProp<ProfileStackParamList>>();
  return (
    <Button
      type={ButtonType.Secondary}
      title={t('logout')}
      onPress={() => navigation.navigate(ProfileStackRoutes.Logout)}
      testID="profile.logout.button"
    />
  );
}
