import { StyleSheet, View } from 'react-native';
import { AdditionalHeader, COLORS, WebPageView } from '@/shared/ui';

type Props = { url: string; title: string };

/** Opens the address of a PDF in a web view. */
export const PdfViewer = ({ url, title }: Props) => (
  <View style={styles.screen}>
    <AdditionalHeader title={title} testID="pdf.header" />
    <WebPageView source={{ uri: url }} testID="pdf.page" />
  </View>
);

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: COLORS.Background.Body } });
