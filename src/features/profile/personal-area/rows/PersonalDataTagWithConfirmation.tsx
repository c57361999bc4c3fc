import { useNavigation } from '@react-navigation/native';
import { StyleSheet, Text } from 'react-native';
import { MainStackRoutes } from '@/navigation/routes';
import { useTranslation } from '@/shared/i18n';
import type { ContactMethod } from '@/shared/lib/contact';
import { Button, ButtonType, COLORS, type TagType, Typography } from '@/shared/ui';
import { TagWithTip } from './TagWithTip';

type Props = {
  tagType: TagType;
  confirmationType: ContactMethod;
  contact?: string | null;
  contactConfirmed: boolean;
};

/** A tag for a contact that is missing or not confirmed. */
export function PersonalDataTagWithConfirmation({
  tagType,
  confirmationType,
  contact,
  contactConfirmed,
}: Props) {
  const { t } = useTranslation('personalArea');
  const navigation = useNavigation();
  if (contact && contactConfirmed) return null;
  const testID = `personalArea.contact.${confirmationType}`;
  return (
    <TagWithTip
      text={t(contact ? 'confirmation.notValidated' : 'confirmation.contactNotAdded')}
      color={contact ? COLORS.Background.TagVerification : COLORS.State.Orange}
      type={tagType}
      tip={
        <>
          <Text style={styles.text} testID={`${testID}.tooltip.text`}>
            {t(`confirmation.${confirmationType}.${contact ? 'notConfirmed' : 'notAdded'}`)}
          </Text>
          <Button
            type={ButtonType.Link}
            title={t(`confirmation.${confirmationType}.${contact ? 'confirm' : 'addAndConfirm'}`)}
            onPress={() => navigation.navigate(MainStackRoutes.Verify, { type: confirmationType })}
            testID={`${testID}.verify.button`}
          />
        </>
      }
      testID={testID}
    />
  );
}

const styles = StyleSheet.create({ text: { ...Typography.Info, color: COLORS.Text.Primary } });
