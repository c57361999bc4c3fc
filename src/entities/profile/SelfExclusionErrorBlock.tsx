import { StyleSheet, Text } from 'react-native';
import { useTranslation } from '@/shared/i18n';
import { dateStringToFormatDate } from '@/shared/lib/dates';
import { COLORS, openSupportChat, TextLink, Typography, WarningPanel } from '@/shared/ui';

/** The server's details of a self-exclusion. */
export type SelfExclusionDetails = { permanent?: unknown; excludedUntil?: unknown };

/** The notice for a player who has excluded himself from play, with the day on which access returns. */
export function SelfExclusionErrorBlock({ details }: { details: SelfExclusionDetails | null }) {
  const { t } = useTranslation('errors');
  const until = details?.permanent === true ? t('userSelfExclusionPermanent') : dayOf(details?.excludedUntil);
  return (
    <WarningPanel announcement={t('userSelfExclusionIntro')}>
      <Text style={styles.text}>
        {t('userSelfExclusionIntro')}
        {'\n'}
        {t('userSelfExclusionNoAccess')}
      </Text>
      <Text style={styles.text}>
        {until && `${t('userSelfExclusionAccessLabel')}${until}\n`}
        {t('userSelfExclusionContactSupport')}
        <TextLink title={t('userSelfExclusionSupport')} onPress={openSupportChat} />
      </Text>
    </WarningPanel>
  );
}

function dayOf(text: unknown): string | undefined {
  if (typeof text !== 'string' || !text) return undefined;
  return dateStringToFormatDate(text) ?? text;
}

const styles = StyleSheet.create({ text: { ...Typography.ButtonSmallRegular, color: COLORS.Text.Warning } });
