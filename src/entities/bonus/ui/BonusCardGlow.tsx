import { StyleSheet } from 'react-native';
import { COLORS, Gradient } from '@/shared/ui';

const ALPHAS = ['70', '59', '40', '23', '12', '00'];

/** A soft light behind a small card's lower left corner. */
export const BonusCardGlow = () => (
  <Gradient
    aria-hidden
    colors={ALPHAS.map((alpha) => COLORS.Brand.Turquoise + alpha)}
    // The light starts in the box's middle, which lies on the card's edge.
    locations={[0.5, 0.56, 0.64, 0.74, 0.81, 0.925]}
    style={styles.glow}
  />
);

const styles = StyleSheet.create({
  glow: {
    position: 'absolute',
    left: -150,
    bottom: -70,
    width: 300,
    height: 140,
    borderRadius: 70,
    pointerEvents: 'none',
  },
});
