import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, Text, type TextStyle, type ViewStyle } from 'react-native';
import { useTranslation } from '@/shared/i18n';
import { TextLink } from '../links/TextLink';
import { COLORS, Typography } from '../theme';
import { openSupportChat } from './openSupportChat';
import { WarningPanel } from './WarningPanel';

type Props = {
  text?: string;
  /** Shown in place of the text, which screen readers still read. */
  children?: ReactNode;
  /** Offers a link to support. */
  contactSupport?: boolean;
  container?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
};

/** A warning in place of a form's error line. */
export function ErrorBlock({ text, children, contactSupport = false, container, textStyle }: Props) {
  const { t } = useTranslation('errors');
  return (
    <WarningPanel announcement={text} style={container}>
      <Text style={[styles.text, textStyle]}>
        {children ?? text}{' '}
        {contactSupport && (
          <>
            {t('tryAgain')}
            <TextLink title={t('support')} onPress={openSupportChat} />
          </>
        )}
      </Text>
    </WarningPanel>
  );
}

const styles = StyleSheet.create({
  text: { ...Typography.ButtonSmallRegular, color: COLORS.Text.Warning },
});
