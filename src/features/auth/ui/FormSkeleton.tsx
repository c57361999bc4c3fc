import { StyleSheet, View } from 'react-native';
import { COLORS, Panel, Skeleton, SkeletonItem } from '@/shared/ui';

/** Placeholder of a sign-in form: the switch of types over the card with its fields. */
export const FormSkeleton = ({ textLines }: { textLines: number }) => (
  <View style={styles.column}>
    <Skeleton height={40} borderRadius={20} style={styles.switch}>
      <Skeleton width="50%" height={32} borderRadius={16} backgroundColor={COLORS.Background.Tag} />
    </Skeleton>
    <Panel containerStyle={styles.card}>
      <View style={styles.fields}>
        <SkeletonItem.FormField height={40} />
        <SkeletonItem.FormField height={40} />
      </View>
      <View>
        <SkeletonItem.Text width={143} count={textLines} />
      </View>
      <SkeletonItem.Button height={40} />
      <SkeletonItem.Text width={256} style={styles.centred} />
    </Panel>
  </View>
);

const styles = StyleSheet.create({
  column: { gap: 16 },
  switch: { padding: 4 },
  card: { gap: 16 },
  // As far apart as the fields, which keep a line for their errors.
  fields: { gap: 28, paddingBottom: 12 },
  centred: { alignSelf: 'center' },
});
