import { type ReactNode, useEffect } from 'react';
import {
  AccessibilityInfo,
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { useTranslation } from '@/shared/i18n';
import { dateStringToFormatDate } from '@/shared/lib/dates';
import { TextLink } from '../links/TextLink';
import { COLORS, Typography } from '../theme';
import { openSupportChat } from './openSupportChat';

type Props = {
  text?: string;
  /** Shown in place of the text, which a screen reader still reads. */
  children?: ReactNode;
  /** Invites the player to contact support. */
  contactSupport?: boolean;
  container?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
};

/** A warning in place of a form's error line. */
export function ErrorBlock({ text, children, contactSupport = false, container, textStyle }: Props) {
  const { t } = useTranslation('errors');
  return (
    <Warning announcement={text} style={container}>
      <Text style={[styles.text, textStyle]}>
        {children ?? text}{' '}
        {contactSupport && (
          <>
            {t('tryAgain')}
            <TextLink title={t('support')} onPress={openSupportChat} />
          </>
        )}
      </Text>
    </Warning>
  );
}

/** What the server tells of a player's own exclusion from play. */
export type SelfExclusionDetails = { permanent?: unknown; excludedUntil?: unknown };

/** The notice for a player who has excluded himself from play, with the day on which access returns. */
export function SelfExclusionErrorBlock({ details }: { details: SelfExclusionDetails | null }) {
  const { t } = useTranslation('errors');
  const until = details?.permanent === true ? t('userSelfExclusionPermanent') : dayOf(details?.excludedUntil);
  return (
    <Warning announcement={t('userSelfExclusionIntro')}>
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
    </Warning>
  );
}

type WarningProps = { announcement: string | undefined; style?: StyleProp<ViewStyle>; children: ReactNode };

/** A browser reads an alert by itself; phones have to be told. */
function Warning({ announcement, style, children }: WarningProps) {
  useEffect(() => {
    if (announcement) AccessibilityInfo.announceForAccessibility(announcement);
  }, [announcement]);
  return (
    <View role="alert" style={[styles.panel, style]}>
      {children}
    </View>
  );
}

function dayOf(text: unknown): string | undefined {
  if (typeof text !== 'string' || !text) return undefined;
  return dateStringToFormatDate(text) ?? text;
}

const styles = StyleSheet.create({
  panel: { gap: 8, padding: 16, borderRadius: 16, backgroundColor: COLORS.Background.Attention },
  text: { ...Typography.ButtonSmallRegular, color: COLORS.Text.Warning },
});
