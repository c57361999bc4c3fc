import { StyleSheet, View } from 'react-native';
import { useAppConfig } from '@/entities/app-config';
import { useTranslation } from '@/shared/i18n';
import { Button, ButtonType, ErrorBlock, SkeletonText } from '@/shared/ui';
import { RulesAgreement } from './RulesAgreement';
import type { useAgreements } from './useAgreements';

/** What a new player agrees to, or a button that tries again when that could not be read. */
export function Agreements({ agreements, isUnreadable, isLoading }: ReturnType<typeof useAgreements>) {
  const { t } = useTranslation(['errors', 'sportScreen']);
  const { loading, refetch } = useAppConfig();
  if (isUnreadable) {
    return (
      <View style={styles.column}>
        <ErrorBlock text={t('errors:smthWentWrong')} />
        <Button
          type={ButtonType.Secondary}
          title={t('sportScreen:refetch')}
          onPress={() => void refetch().catch(() => {})}
          loading={loading}
          disabled={loading}
          testID="auth.register.agreements.refetch.button"
        />
      </View>
    );
  }
  if (isLoading) {
    return (
      <View style={styles.column}>
        <SkeletonText height={20} />
        <SkeletonText height={20} />
      </View>
    );
  }
  if (agreements.length === 0) return null;
  return (
    <View style={styles.column}>
      {agreements.map(({ id, text, isTicked, toggle }) => (
        <RulesAgreement
          key={id}
          text={text}
          isTicked={isTicked}
          toggle={toggle}
          testID={`auth.register.agreement.${id}`}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ column: { gap: 12 } });
