import { ScrollView, StyleSheet, View } from 'react-native';
import { COLORS, HtmlContent } from '@/shared/ui';
import { VideoGuidePreview } from './VideoGuidePreview';

type Props = { richtext?: string; videoUrl?: string; previewImageUrl?: string };

/** A payment method's guide, in place of the form. */
export const PaymentGuideContent = ({ richtext, videoUrl, previewImageUrl }: Props) => (
  <ScrollView
    showsVerticalScrollIndicator={false}
    contentContainerStyle={styles.content}
    testID="paymentGuide.content"
  >
    {videoUrl ? <VideoGuidePreview videoUrl={videoUrl} previewImageUrl={previewImageUrl} /> : null}
    {richtext?.trim() ? (
      <View style={styles.card}>
        <HtmlContent html={richtext} />
      </View>
    ) : null}
  </ScrollView>
);

const styles = StyleSheet.create({
  content: { gap: 16, paddingHorizontal: 16, paddingBottom: 16 },
  card: { padding: 16, borderRadius: 16, backgroundColor: COLORS.Background.Card },
});
