import { type ReactNode, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useAppConfig } from '@/entities/app-config';
import { useTranslation } from '@/shared/i18n';
import { Button } from '@/shared/ui/button';
import { COLORS, Typography } from '@/shared/ui/theme';
import { getServerMessage } from '../errors';

type Props = { skeleton: ReactNode; children: ReactNode };

/**
 * Waits for the market's rules. Once they were there the screen stays: a configuration that loads anew must not take
 * a running code step away.
 */
export function ConfigurationGate({ skeleton, children }: Props) {
  const { t } = useTranslation(['errors', 'sportScreen']);
  const { config, loading, error, refetch } = useAppConfig();
  const [isOpen, setOpen] = useState(false);
  if (!isOpen && !loading && (config || !error)) setOpen(true);

  if (isOpen) return children;
  if (loading) return skeleton;
  return (
    <View style={styles.failure}>
      <Text style={styles.text}>{getServerMessage(error) ?? t('errors:smthWentWrong')}</Text>
      <Button title={t('sportScreen:refetch')} onPress={() => void refetch().catch(() => {})} />
    </View>
  );
}

const styles = StyleSheet.create({
  failure: {
    flex: 1,
    justifyContent: 'center',
    gap: 24,
    padding: 32,
    backgroundColor: COLORS.Background.Black,
  },
  text: { ...Typography.BodyRegular, color: COLORS.Text.Primary, textAlign: 'center' },
});
