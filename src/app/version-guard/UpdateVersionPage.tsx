import { StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTranslation } from '@/shared/i18n';
import { Button, ButtonType, COLORS, Logo, Typography } from '@/shared/ui';
import { UpdateProgressBar } from './UpdateProgressBar';
import { useStandardUpdate } from './useStandardUpdate';

type Props = {
  linkToUpdate: string;
  dismissable?: boolean;
  onDismiss?: () => void;
};

/** Offers the new package, or shows how far its download has come. */
export function UpdateVersionPage({ linkToUpdate, dismissable = false, onDismiss }: Props) {
  const { t } = useTranslation('appVersionGuard');
  const { isDownloading, downloadProgress, startUpdate } = useStandardUpdate();
  const { top, bottom } = useSafeAreaInsets();

  return (
    <View style={styles.page} testID="appUpdate.page">
      <View style={[styles.logo, { top: top + 16 }]}>
        <Logo width={80} />
      </View>
      <Text style={styles.title}>{t(isDownloading ? 'downloadingTitle' : 'title')}</Text>
      {isDownloading ? (
        <UpdateProgressBar progress={downloadProgress} trackStyle={styles.track} />
      ) : (
        <View style={[styles.buttons, { bottom: bottom + 16 }]}>
          {dismissable && onDismiss && (
            <Button
              type={ButtonType.Secondary}
              title={t('skipButton')}
              onPress={onDismiss}
              testID="appUpdate.skip"
            />
          )}
          <Button
            title={t('updateButton')}
            onPress={() => startUpdate(linkToUpdate, t('downloadError'))}
            testID="appUpdate.update"
          />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 16,
    paddingHorizontal: 16,
    backgroundColor: COLORS.Background.Black,
  },
  logo: { position: 'absolute' },
  title: { ...Typography.Headline1Bold, color: COLORS.Text.Primary, textAlign: 'center' },
  track: { height: 4 },
  buttons: { position: 'absolute', left: 16, right: 16, gap: 8 },
});
