import { StyleSheet, View } from 'react-native';
import { CMS_SECTION_ESTIMATED_SIZES } from '@/entities/cms';
import { TopEvents } from '@/features/sportsbook';
import type { SectionKind } from './SectionFrame';

const Place = () => <View style={styles.place} />;

export const TopEventsSection: SectionKind = {
  name: 'CmsTopEventsSection',
  Content: TopEvents,
  Skeleton: Place,
  Failed: Place,
};

const styles = StyleSheet.create({ place: { height: CMS_SECTION_ESTIMATED_SIZES['top-events'] } });
