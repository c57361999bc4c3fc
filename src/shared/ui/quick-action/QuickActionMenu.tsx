import type { ReactNode } from 'react';
import { type LayoutChangeEvent, Pressable, StyleSheet, Text, View, type ViewProps } from 'react-native';
import Animated, { type AnimatedProps, FadeIn, FadeOut } from 'react-native-reanimated';
import { Button, type ButtonType } from '../button';
import { COLORS, Typography } from '../theme';

type Action = { id: string; label: string; onPress: () => void; testID?: string };
export type QuickActionItem = Action & { icon?: ReactNode };
export type QuickActionButtonItem = Action & { type?: ButtonType };
/** One action per line, or several buttons side by side. */
export type QuickActionEntry = QuickActionItem | readonly QuickActionButtonItem[];

type Props = {
  items: readonly QuickActionEntry[];
  onItemPress: (item: QuickActionItem | QuickActionButtonItem) => void;
  onLayout?: (event: LayoutChangeEvent) => void;
  style?: AnimatedProps<ViewProps>['style'];
  testID?: string;
};

const isRow = (entry: QuickActionEntry): entry is readonly QuickActionButtonItem[] => Array.isArray(entry);

export const QuickActionMenu = ({ items, onItemPress, onLayout, style, testID }: Props) => (
  <Animated.View
    entering={FadeIn.duration(200)}
    exiting={FadeOut.duration(150)}
    onLayout={onLayout}
    style={[styles.panel, style]}
    testID={testID}
  >
    {items.map((entry) =>
      isRow(entry) ? (
        <View key={entry.map(({ id }) => id).join('-')} style={styles.buttons}>
          {entry.map((item) => (
            <Button
              key={item.id}
              title={item.label}
              type={item.type}
              onPress={() => onItemPress(item)}
              containerStyle={styles.button}
              wrapperStyle={styles.share}
              testID={item.testID}
            />
          ))}
        </View>
      ) : (
        <Pressable
          key={entry.id}
          role="button"
          accessibilityLabel={entry.label}
          onPress={() => onItemPress(entry)}
          style={({ pressed }) => [styles.item, pressed && styles.pressed]}
          testID={entry.testID}
        >
          {entry.icon && <View style={styles.icon}>{entry.icon}</View>}
          <Text style={styles.label}>{entry.label}</Text>
        </Pressable>
      ),
    )}
  </Animated.View>
);

const styles = StyleSheet.create({
  panel: {
    minWidth: 220,
    paddingVertical: 8,
    borderTopLeftRadius: 12,
    borderBottomLeftRadius: 12,
    backgroundColor: COLORS.Background.Card,
  },
  buttons: { flexDirection: 'row', gap: 8, paddingHorizontal: 16, paddingVertical: 8 },
  share: { flex: 1 },
  button: { paddingHorizontal: 4 },
  item: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 16, paddingVertical: 12 },
  pressed: { backgroundColor: COLORS.Background.Tag },
  icon: { width: 24, height: 24, alignItems: 'center', justifyContent: 'center' },
  label: { ...Typography.Button, fontSize: 15, flexShrink: 1, color: COLORS.Text.Primary },
});
