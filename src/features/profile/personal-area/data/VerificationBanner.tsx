import { StyleSheet, View } from 'react-native';
import { useKycDuplicate } from '@/entities/kyc-duplicate';
import { isVerificationPossible } from '@/entities/payment-methods';
import { canShowVerificationContent, usePopUpConfiguration } from '@/entities/popups';
import { useProfile } from '@/entities/profile';
import { useDeeplinkOpener } from '@/features/web-page';
import { AttentionIcon, Button, HtmlContent, Panel } from '@/shared/ui';

export function useVerificationBanner() {
  const { isDuplicate } = useKycDuplicate();
  const kycStatus = useProfile(({ profile }) => profile?.kycStatus);
  const content = usePopUpConfiguration().popUpConfiguration?.verificationPopUp?.content ?? null;
  const canShow = !isDuplicate && isVerificationPossible(kycStatus) && canShowVerificationContent(content);
  return { canShow, content };
}

/** The CMS's banner that invites the player to verify his identity. */
export function VerificationBanner() {
  const { canShow, content } = useVerificationBanner();
  const openLink = useDeeplinkOpener();
  if (!canShow || !content) return null;
  return (
    <Panel containerStyle={styles.card} testID="verificationBanner.container">
      <View style={styles.row}>
        <AttentionIcon />
        <View style={styles.text}>
          <HtmlContent html={content.text ?? ''} />
        </View>
      </View>
      <Button
        title={content.buttonText ?? ''}
        onPress={() => openLink(content.mobileAppLink ?? '')}
        testID="verificationBanner.button"
      />
    </Panel>
  );
}

const styles = StyleSheet.create({
  card: { gap: 16 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  text: { flex: 1 },
});
