import { StyleSheet, Text } from 'react-native';
import {
  COLORS,
  CopyIcon,
  Gradient,
  GradientBorder,
  OperationCard,
  Panel,
  Skeleton,
  SkeletonItem,
  SkeletonShape,
  SkeletonVerticalGames,
  SvgUriColored,
  Typography,
} from '@/shared/ui';
import type { GallerySection } from '../types';
import { State } from './State';

const words = (text: string) => <Text style={styles.text}>{text}</Text>;
const ICON =
  '<svg viewBox="0 0 24 24"><path fill="#f00" d="M12 2 2 22h20z"/><circle cx="12" cy="16" r="3" fill="#fff"/></svg>';

export const kitCards: GallerySection = {
  name: 'kit-cards',
  title: 'Cards, gradients, vector pictures',
  render: () => (
    <>
      <State name="Panel: divided, with notches">
        <Panel divided withDot dotColor={COLORS.Background.Main}>
          {words('Первая часть')}
          {words('Вторая часть')}
          {words('Третья часть')}
        </Panel>
      </State>
      <State name="Operation cards" style={styles.column}>
        <OperationCard
          idTitle="Идентификатор ставки"
          id="5a9c1f77-20e4-4f0b"
          createdAt="2025-03-07T14:05:09Z"
          MainDataComponent={words('Book of Fortune Deluxe')}
          amount="KSh 1,250.00"
          rightFooterText="В обработке"
          rightFooterTextColor={COLORS.Text.Warning}
          rightFooterAccessory={<CopyIcon />}
          footerDot
        />
        <OperationCard idTitle="ID" id="12" MainDataComponent={words('Bez daty')} />
      </State>
      <State name="Gradient border">
        <GradientBorder contentStyle={styles.padded}>{words('Wykryto zduplikowane konto')}</GradientBorder>
      </State>
      <State name="Gradients: 0, 90, 135 degrees, three stops" style={styles.row}>
        <Gradient angle={0} colors={['#f00', '#00f']} style={styles.square} />
        <Gradient angle={90} colors={['#f00', '#00f']} style={styles.square} />
        <Gradient angle={135} colors={['#f00', '#00f']} style={styles.square} />
        <Gradient colors={['#f00', '#0f0', '#00f']} locations={[0, 0.8, 1]} style={styles.square} />
      </State>
      <State name="Vector markup: tinted, own colours" style={styles.row}>
        <SvgUriColored uri="" stringXml={ICON} width={40} height={40} color={COLORS.Icons.Brand} />
        <SvgUriColored uri="" stringXml={ICON} width={40} height={40} preserveColors />
      </State>
    </>
  ),
};

export const kitSkeletons: GallerySection = {
  name: 'kit-skeletons',
  title: 'Loading placeholders',
  render: () => (
    <>
      <State name="Block, circle, rectangle" style={styles.row}>
        <Skeleton width={60} height={60} />
        <Skeleton width={60} height={60} shape={SkeletonShape.CIRClE} />
        <Skeleton width={60} height={60} shape={SkeletonShape.RECTANGLE} />
        <SkeletonItem.Avatar />
      </State>
      <State name="Text, button, field, card, picture" style={styles.column}>
        <SkeletonItem.Text count={3} />
        <SkeletonItem.Button />
        <SkeletonItem.FormField />
        <SkeletonItem.Card height={80} />
        <SkeletonItem.Image height={80} />
      </State>
      <State name="Games, providers, cards, grid" style={styles.wide}>
        <SkeletonItem.GamesSlider />
        <SkeletonItem.Providers />
        <SkeletonItem.Slider style={styles.padded} />
        <SkeletonVerticalGames />
      </State>
    </>
  ),
};

const styles = StyleSheet.create({
  text: { ...Typography.BodyRegular, paddingVertical: 8, color: COLORS.Text.Primary },
  column: { gap: 8 },
  row: { flexDirection: 'row', gap: 12 },
  padded: { padding: 16 },
  square: { width: 70, height: 40, borderRadius: 8 },
  wide: { marginHorizontal: -16, overflow: 'hidden' },
});
