import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { Text } from 'react-native';
import { type AuthStackParamList, AuthStackRoutes } from '@/navigation/routes';
import { useTranslation } from '@/shared/i18n';
import type { ContactFieldMode } from '@/shared/lib/contact';
import { ErrorBlock, TextLink } from '@/shared/ui';

/** The contact may have an account already, perhaps the player's own from earlier. */
export function RegistrationContactError({
  dualContact,
  mode,
}: {
  dualContact: boolean;
  mode: ContactFieldMode;
}) {
  const { t } = useTranslation('errors');
  const { navigate } = useNavigation<NativeStackNavigationProp<AuthStackParamList>>();
  const warning = t(dualContact ? 'contactsAlreadyRegistered' : 'contactAlreadyRegistered');
  return (
    <ErrorBlock text={`${warning}${t('recoverAccess')}.`}>
      <Text>
        {warning}
        <TextLink
          title={t('recoverAccess')}
          onPress={() => navigate(AuthStackRoutes.PasswordRecovery, { mode })}
          testID="auth.register.recoverAccess.link"
        />
        .
      </Text>
    </ErrorBlock>
  );
}
