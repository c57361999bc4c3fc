import { type ListRenderItem, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { sendAppMetricaQabOpenEvent } from '@/shared/analytics';
import { listKeys } from '@/shared/lib/listKeys';
import { followLink, Skeleton, Strip } from '@/shared/ui';
import { type Qab, useQabs } from '../useQabsStore';
import { PICTURE_HEIGHT, QAB_WIDTH, QabListItem } from './QabListItem';

type Props = {
  /** Shows these instead of the home's. */
  qabs?: Qab[];
  containerStyle?: StyleProp<ViewStyle>;
};

/** Shortcuts to the places that players look for most. */
export const QabList = ({ qabs, containerStyle }: Props) =>
  qabs ? (
    <QabStrip qabs={qabs} containerStyle={containerStyle} />
  ) : (
    <HomeQabs containerStyle={containerStyle} />
  );

function HomeQabs({ containerStyle }: Pick<Props, 'containerStyle'>) {
  const { mainQabs, loading } = useQabs();
  if (loading && mainQabs.length === 0) return <QabListSkeleton />;
  return <QabStrip qabs={mainQabs} containerStyle={containerStyle} />;
}

function QabStrip({ qabs, containerStyle }: { qabs: Qab[]; containerStyle?: StyleProp<ViewStyle> }) {
  const keys = listKeys(qabs.map(({ id }) => id));
  if (qabs.length === 0) return null;
  return (
    <Strip
      data={qabs}
      interval={QAB_WIDTH + GAP}
      keyExtractor={(_qab, index) => keys[index] ?? ''}
      renderItem={renderQab}
      overScrollMode="never"
      style={[styles.strip, containerStyle]}
      contentContainerStyle={styles.tiles}
      testID="home.qabs"
    />
  );
}

const renderQab: ListRenderItem<Qab> = ({ item }) => (
  <QabListItem
    text={item.text ?? ''}
    imageUrl={item.image?.url ?? ''}
    onPress={() => open(item)}
    style={styles.tile}
    testID={`qab.${item.id}`}
  />
);

function open({ id, mobileHref }: Qab): void {
  if (id) sendAppMetricaQabOpenEvent(id);
  if (mobileHref) followLink(mobileHref);
}

const Placeholder = () => (
  <View style={styles.placeholder}>
    <Skeleton width={QAB_WIDTH} height={PICTURE_HEIGHT} borderRadius={10} />
    <Skeleton width={120} height={16} />
  </View>
);

export const QabListSkeleton = () => (
  <View style={[styles.strip, styles.placeholders]}>
    <Placeholder />
    <Placeholder />
    <Placeholder />
  </View>
);

const GAP = 8;

const styles = StyleSheet.create({
  strip: { flexGrow: 0, minHeight: 106, marginBottom: 16 },
  tiles: { paddingLeft: 8, paddingRight: 16 },
  tile: { marginLeft: GAP },
  placeholders: { flexDirection: 'row', gap: 8, paddingLeft: 16, overflow: 'hidden' },
  placeholder: { gap: 4 },
});
