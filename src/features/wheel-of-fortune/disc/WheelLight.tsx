import { StyleSheet } from 'react-native';
import Svg, { Circle, Defs, RadialGradient, Stop } from 'react-native-svg';
import { COLORS } from '@/shared/ui';

const { Black } = COLORS.Main;

/** Highlights that stay still while the disc turns, which makes its flat colours look solid. */
export const WheelLight = ({ size }: { size: number }) => (
  <Svg width={size} height={size} viewBox="0 0 200 200" style={styles.light}>
    <Defs>
      <RadialGradient id="wheel-shade" cx="50%" cy="50%" r="50%">
        <Stop offset="0" stopColor={Black} stopOpacity={0.28} />
        <Stop offset="0.5" stopColor={Black} stopOpacity={0} />
        <Stop offset="0.9" stopColor={Black} stopOpacity={0} />
        <Stop offset="1" stopColor={Black} stopOpacity={0.42} />
      </RadialGradient>
      <RadialGradient id="wheel-gloss" cx="34%" cy="16%" r="62%">
        <Stop offset="0" stopColor={COLORS.White} stopOpacity={0.18} />
        <Stop offset="1" stopColor={COLORS.White} stopOpacity={0} />
      </RadialGradient>
    </Defs>
    <Circle cx={100} cy={100} r={99} fill="url(#wheel-shade)" />
    <Circle cx={100} cy={100} r={99} fill="url(#wheel-gloss)" />
  </Svg>
);

const styles = StyleSheet.create({ light: { position: 'absolute' } });
