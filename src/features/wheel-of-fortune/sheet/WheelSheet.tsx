import type { ReactNode } from 'react';
import { Image, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Gradient, Overlay } from '@/shared/ui';
import { wheelBackgroundPicture } from '@/shared/ui/images';
import { SHEET_RADIUS, WHEEL_COLORS } from '../style/theme';
import { Held } from './Held';

type FrameProps = {
  /** As high as the screen allows, whatever the content needs. */
  expanded: boolean;
  children: ReactNode;
};

type Props = FrameProps & { isVisible: boolean; label: string; onClose: () => void };

/** The frame of everything about the wheel. It keeps its content while it fades out. */
export const WheelSheet = ({ isVisible, label, onClose, ...frame }: Props) => (
  <Overlay isVisible={isVisible} label={label} onClose={onClose} backdropID="wheel-backdrop">
    <Held isHeld={!isVisible}>
      <Frame {...frame} />
    </Held>
  </Overlay>
);

function Frame({ expanded, children }: FrameProps) {
  const insets = useSafeAreaInsets();
  const maxHeight = useWindowDimensions().height - insets.top - 40;
  return (
    <View style={styles.bottom}>
      <Gradient
        angle={180}
        colors={[WHEEL_COLORS.brand, WHEEL_COLORS.brandTransparent]}
        style={[styles.frame, { maxHeight }, expanded && { height: maxHeight }]}
      >
        <View style={[styles.sheet, expanded && styles.filling]}>
          <Image source={wheelBackgroundPicture} resizeMode="cover" style={styles.background} />
          {children}
        </View>
      </Gradient>
    </View>
  );
}

const styles = StyleSheet.create({
  bottom: { flex: 1, alignItems: 'center', justifyContent: 'flex-end', pointerEvents: 'box-none' },
  frame: {
    width: '100%',
    maxWidth: 560,
    paddingTop: 2,
    paddingHorizontal: 2,
    borderTopLeftRadius: SHEET_RADIUS,
    borderTopRightRadius: SHEET_RADIUS,
  },
  sheet: {
    flexShrink: 1,
    borderTopLeftRadius: SHEET_RADIUS - 2,
    borderTopRightRadius: SHEET_RADIUS - 2,
    overflow: 'hidden',
    backgroundColor: WHEEL_COLORS.surface,
  },
  filling: { flex: 1 },
  background: { position: 'absolute', width: '100%', height: '100%' },
});
