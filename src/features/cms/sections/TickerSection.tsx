import { StyleSheet, View } from 'react-native';
import { CMS_SECTION_ESTIMATED_SIZES } from '@/entities/cms';
import { Ticker } from '../ticker/Ticker';
import type { SectionKind } from './SectionFrame';

export const TickerSection: SectionKind = {
  name: 'CmsTickerSection',
  Content: Ticker,
  Skeleton: () => <View style={styles.place} />,
  // Not important enough for a retry button.
  Failed: () => null,
};

const styles = StyleSheet.create({ place: { height: CMS_SECTION_ESTIMATED_SIZES.ticker } });
