import { Pressable, StyleSheet, View } from 'react-native';
import { COLORS, Gradient, gradientStyle } from '@/shared/ui';
import { bandTitle, type WheelBand } from '../model';
import { WHEEL_COLORS, WHEEL_FONT } from '../style/theme';
import { WheelText } from '../style/WheelText';

type Props = {
  wheels: readonly WheelBand[];
  activeWheelId: string;
  /** The wheel with a spin for the player. */
  eligibleWheelId: string | null;
  disabled: boolean;
  onSelect: (wheelId: string) => void;
};

export function WheelTabs({ wheels, activeWheelId, eligibleWheelId, disabled, onSelect }: Props) {
  if (wheels.length < 2) return null;
  return (
    <View role="tablist" style={[styles.tabs, disabled && styles.disabled]}>
      {wheels.map((wheel) => {
        const selected = wheel.id === activeWheelId;
        return (
          <Pressable
            key={wheel.id}
            role="tab"
            aria-selected={selected}
            aria-disabled={disabled}
            disabled={disabled}
            onPress={() => onSelect(wheel.id)}
            style={[styles.tab, selected && styles.selected]}
            testID={`wheel-tab-${wheel.id}`}
          >
            <WheelText
              adjustsFontSizeToFit
              numberOfLines={1}
              style={[styles.label, selected && styles.selectedLabel]}
            >
              {bandTitle(wheel)}
            </WheelText>
            {wheel.id === eligibleWheelId && (
              <View style={styles.halo} testID="wheel-tab-indicator">
                <Gradient angle={180} colors={WHEEL_COLORS.indicator} style={styles.dot} />
              </View>
            )}
          </Pressable>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  tabs: {
    flexDirection: 'row',
    marginHorizontal: 16,
    padding: 3,
    borderRadius: 32,
    borderWidth: 1,
    borderColor: WHEEL_COLORS.border,
    backgroundColor: WHEEL_COLORS.panel,
  },
  disabled: { opacity: 0.5 },
  tab: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    minHeight: 40,
    paddingHorizontal: 8,
    borderRadius: 32,
    borderWidth: 1,
    borderColor: 'transparent',
  },
  selected: {
    ...gradientStyle({ angle: 180, colors: WHEEL_COLORS.gold }),
    borderColor: COLORS.Opacity.White[20],
  },
  label: {
    flexShrink: 1,
    fontFamily: WHEEL_FONT.semibold,
    fontWeight: '600',
    fontSize: 16,
    lineHeight: 20,
    color: COLORS.Text.Primary,
  },
  selectedLabel: { color: COLORS.Text.Secondary },
  halo: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 10,
    height: 10,
    borderRadius: 5,
    backgroundColor: WHEEL_COLORS.indicatorHalo,
  },
  dot: { width: 6, height: 6, borderRadius: 3 },
});
