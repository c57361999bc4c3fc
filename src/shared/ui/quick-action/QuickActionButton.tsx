import { useState } from 'react';
import { Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { scheduleOnRN } from 'react-native-worklets';
import { useTranslation } from '@/shared/i18n';
import { CloseMenuIcon, OpenMenuIcon } from '../icons';
import { useSystemBack } from '../system-back';
import { COLORS } from '../theme';
import { BUTTON_SIZE, boundsOf, clampButton, menuTop } from './placement';
import { type QuickActionEntry, QuickActionMenu } from './QuickActionMenu';

type Props = {
  items: readonly QuickActionEntry[];
  /** Space kept free at the top, below the safe area. */
  topOffset?: number;
  testID?: string;
};

const SPRING_CONFIG = { damping: 20, stiffness: 200 };
/** Moving further than this drags the button, so the touch no longer opens the menu. */
const DRAG_DISTANCE = 5;

/**
 * A small button at the right edge, above a game or another full screen, that opens a menu of actions. It can be
 * dragged and stays where it is dropped. All other touches pass through.
 */
export function QuickActionButton({ items, topOffset = 0, testID }: Props) {
  const { t } = useTranslation('navigation');
  const [isOpen, setOpen] = useState(false);
  const bounds = boundsOf(useWindowDimensions().height, useSafeAreaInsets(), topOffset);
  const position = useSharedValue(bounds.start);
  const dragStart = useSharedValue(0);
  const menuHeight = useSharedValue(0);
  const toggle = () => setOpen((wasOpen) => !wasOpen);
  const close = () => setOpen(false);
  useSystemBack(isOpen, close);

  const drag = Gesture.Pan()
    .minDistance(DRAG_DISTANCE)
    .onStart(() => {
      dragStart.set(position.get());
      scheduleOnRN(close);
    })
    .onUpdate(({ translationY }) => position.set(clampButton(dragStart.get() + translationY, bounds)))
    .onEnd(() => position.set(withSpring(position.get(), SPRING_CONFIG)));
  const tap = Gesture.Tap()
    .maxDistance(DRAG_DISTANCE)
    .onEnd(() => scheduleOnRN(toggle));

  const buttonPlace = useAnimatedStyle(() => ({ transform: [{ translateY: position.get() }] }));
  const menuPlace = useAnimatedStyle(() => ({
    transform: [{ translateY: menuTop(position.get(), menuHeight.get(), bounds) }],
  }));
  const part = (name: string) => testID && `${testID}.${name}`;
  const Icon = isOpen ? OpenMenuIcon : CloseMenuIcon;

  return (
    <View style={styles.layer} testID={testID}>
      {isOpen && (
        <Pressable
          accessible={false}
          tabIndex={-1}
          onPress={close}
          style={StyleSheet.absoluteFill}
          testID={part('backdrop')}
        />
      )}
      <GestureDetector gesture={Gesture.Exclusive(drag, tap)}>
        <Animated.View
          accessible
          role="button"
          accessibilityLabel={t('menu')}
          aria-expanded={isOpen}
          accessibilityActions={[{ name: 'activate' }]}
          onAccessibilityAction={toggle}
          style={[styles.docked, styles.button, buttonPlace]}
          testID={part('fab')}
        >
          {/* A drag changes the icon. The icon must not receive the touch, or a browser loses it. */}
          <View style={styles.icon}>
            <Icon width={20} height={20} />
          </View>
        </Animated.View>
      </GestureDetector>
      {isOpen && (
        <QuickActionMenu
          items={items}
          onItemPress={(item) => {
            close();
            item.onPress();
          }}
          onLayout={({ nativeEvent }) => menuHeight.set(nativeEvent.layout.height)}
          style={[styles.docked, menuPlace]}
          testID={part('menu')}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, zIndex: 100, pointerEvents: 'box-none' },
  docked: { position: 'absolute', top: 0, right: 0 },
  icon: { pointerEvents: 'none' },
  button: {
    width: BUTTON_SIZE,
    height: BUTTON_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    borderTopLeftRadius: 8,
    borderBottomLeftRadius: 8,
    backgroundColor: COLORS.Background.Card,
    boxShadow: `0px 2px 6px ${COLORS.Opacity.Black[70]}`,
  },
});
