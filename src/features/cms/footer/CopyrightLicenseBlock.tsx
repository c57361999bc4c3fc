import { StyleSheet, Text, View } from 'react-native';
import { useAppConfig } from '@/entities/app-config';
import { COLORS, Typography } from '@/shared/ui';
import type { AppFooterItem } from './useAppFooter';
import { ZovorozLicenseBadge } from './ZovorozLicenseBadge';
import { isLicenceId } from './zovorozSeal';

type Props = { copyrightItem: AppFooterItem | undefined; hasLicense: boolean };

/** The copyright beside the seal of the licence. */
export function CopyrightLicenseBlock({ copyrightItem, hasLicense }: Props) {
  const licenceId = useAppConfig().config?.zovoroz?.zovorozId;
  const seal = hasLicense && isLicenceId(licenceId) && <ZovorozLicenseBadge licenceId={licenceId} />;
  if (!copyrightItem && !seal) return null;
  return (
    <View style={styles.row} testID="footer.copyrightLicense.block">
      <Text style={[styles.copyright, { color: copyrightItem?.color || COLORS.Text.Info }]}>
        {copyrightItem?.text}
      </Text>
      {seal}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: 12 },
  copyright: { ...Typography.BodyRegular, flex: 1 },
});
