import { StyleSheet, View } from 'react-native';
import { CMS_SECTION_ESTIMATED_SIZES } from '@/entities/cms';
import { Ticker } from '../ticker/Ticker';
import type { SectionKind } from './SectionFrame';

const Place = () => <View style={styles.place} />;

export const TickerSection: SectionKind = {
  name: 'CmsTickerSection',
  Content: Ticker,
  Skeleton: Place,
  // Not important enough for a retry button.
  Failed: Place,
};

const styles = StyleSheet.create({ place: { height: CMS_SECTION_ESTIMATED_SIZES.ticker } });
