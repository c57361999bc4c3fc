import { StyleSheet } from 'react-native';
import { COLORS, Gradient } from '@/shared/ui';

const ALPHAS = ['70', '59', '40', '23', '12', '00'];

/** A soft light from a small card's left edge, as high as the card. */
export const BonusCardGlow = () => (
  <Gradient
    aria-hidden
    colors={ALPHAS.map((alpha) => COLORS.Brand.Turquoise + alpha)}
    locations={[0, 0.12, 0.28, 0.48, 0.62, 0.85]}
    style={styles.glow}
  />
);

const styles = StyleSheet.create({
  glow: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    left: 0,
    width: 150,
    pointerEvents: 'none',
  },
});
