import { useNavigation } from '@react-navigation/native';
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { MainStackRoutes } from '@/navigation/routes';
import { useTranslation } from '@/shared/i18n';
import type { ContactMethod } from '@/shared/lib/contact';
import { Button, COLORS, Typography } from '@/shared/ui';

type Props = {
  /** The contact to confirm, and the one to confirm after it. */
  type: ContactMethod;
  nextType: ContactMethod | null;
  purpose?: 'deposit' | 'withdrawal';
  containerStyle?: StyleProp<ViewStyle>;
};

/** Stands in place of a payment form until the player has confirmed a contact. */
export function RequiredConfirmationCard({ type, nextType, purpose = 'deposit', containerStyle }: Props) {
  const { t } = useTranslation('requiredConfirmationCard');
  const navigation = useNavigation();
  const params = nextType ? { type, nextType } : { type };
  return (
    <View style={[styles.card, containerStyle]}>
      <Text role="heading" style={styles.title}>
        {t(`${purpose}.title`)}
      </Text>
      <Text style={styles.description}>{t(`${purpose}.description`)}</Text>
      <Button
        title={t('button')}
        onPress={() => navigation.navigate(MainStackRoutes.Verify, params)}
        testID="requiredConfirmationCard.button"
      />
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: 16, padding: 16, borderRadius: 16, backgroundColor: COLORS.Background.Card },
  title: { ...Typography.Headline2Bold, color: COLORS.Text.Primary },
  description: { ...Typography.BodyRegular, color: COLORS.Text.Primary },
});
