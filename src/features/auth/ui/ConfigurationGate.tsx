import { type ReactNode, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useAppConfig } from '@/entities/app-config';
import { useTranslation } from '@/shared/i18n';
import { getServerMessage } from '@/shared/submission';
import { Button, COLORS, Typography } from '@/shared/ui';
import { FormSkeleton } from './FormSkeleton';
import { SignInScreen } from './SignInScreen';

type Props = {
  title: string;
  /** Lines of text in the form that is to come. */
  textLines: number;
  children: ReactNode;
};

/**
 * Waits for the market's rules. Once they were there the screen stays: a configuration that loads anew must not take
 * a running code step away.
 */
export function ConfigurationGate({ title, textLines, children }: Props) {
  const { t } = useTranslation(['errors', 'sportScreen']);
  const { config, loading, error, refetch } = useAppConfig();
  const [isOpen, setOpen] = useState(false);
  if (!isOpen && !loading && (config || !error)) setOpen(true);

  if (isOpen) return children;
  return (
    <SignInScreen title={title}>
      {loading ? (
        <FormSkeleton textLines={textLines} />
      ) : (
        <View style={styles.failure}>
          <Text style={styles.text}>{getServerMessage(error) ?? t('errors:smthWentWrong')}</Text>
          <Button title={t('sportScreen:refetch')} onPress={() => void refetch().catch(() => {})} />
        </View>
      )}
    </SignInScreen>
  );
}

const styles = StyleSheet.create({
  failure: { flex: 1, justifyContent: 'center', gap: 24, padding: 32 },
  text: { ...Typography.BodyRegular, color: COLORS.Text.Primary, textAlign: 'center' },
});
