import { Fragment } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { listKeys } from '@/shared/lib/listKeys';
import { COLORS, openSupportChat, Typography } from '@/shared/ui';
import { CopyrightLicenseBlock } from './CopyrightLicenseBlock';
import { type AppFooterItem, useAppFooter } from './useAppFooter';

const isLegal = ({ name }: AppFooterItem): boolean => name === 'Copyright' || name === 'License';

/** Who runs the casino, and where players find help. Stands below every page that editors compose. */
export function AppFooter() {
  const items = useAppFooter();
  if (items.length === 0) return null;
  const named = (name: string) => items.find((item) => item.name === name);
  // Copyright and licence are one block, at the place of the first of them.
  const firstLegal = items.find(isLegal);
  const blocks = items.filter((item) => !isLegal(item) || item === firstLegal);
  const keys = listKeys(blocks.map(({ id }) => id));
  return (
    <View style={styles.container} testID="footer.container">
      {blocks.map((item, index) => (
        <Fragment key={keys[index]}>
          {index > 0 && <View style={styles.divider} />}
          {item === firstLegal ? (
            <CopyrightLicenseBlock copyrightItem={named('Copyright')} hasLicense={!!named('License')} />
          ) : (
            <FooterItem item={item} />
          )}
        </Fragment>
      ))}
    </View>
  );
}

function FooterItem({ item: { name, text, color } }: { item: AppFooterItem }) {
  const look = { color: color || COLORS.Text.Info };
  if (name === 'Introduction Text') return <Text style={[styles.text, look]}>{text}</Text>;
  if (name !== 'Support') return null;
  return (
    <Text role="button" onPress={openSupportChat} style={[styles.support, look]} testID="footer.support">
      {text}
    </Text>
  );
}

const styles = StyleSheet.create({
  container: {
    marginTop: 24,
    padding: 16,
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    backgroundColor: COLORS.Background.Footer,
  },
  divider: { height: 1, marginVertical: 16, backgroundColor: COLORS.Divider.Standard },
  text: Typography.BodyRegular,
  support: { ...Typography.BodyRegular, textDecorationLine: 'underline' },
});
