import { type Context, type ReactNode, useLayoutEffect } from 'react';
import { Keyboard, type ModalProps, ScrollView, StyleSheet, VirtualizedList } from 'react-native';
import Animated, { FadeIn, SlideInDown } from 'react-native-reanimated';
import { FullWindowOverlay } from 'react-native-screens';

type Animation = NonNullable<ModalProps['animationType']>;

const entering = { none: undefined, fade: FadeIn.duration(200), slide: SlideInDown.duration(300) };

// React Native has no types for the first.
const { Context: ScrollContext } = ScrollView as unknown as { Context: Context<unknown> };
const ListContext = VirtualizedList.contextType as Context<unknown>;

/**
 * The window of dialogs on iPhones. React Native's modal must not open or close there while a screen or another modal
 * does: it never appears then, or it stays invisible and takes every touch.
 *
 * This layer also lies over what the system presents: close a dialog before its button opens the support chat, a share
 * sheet or a picker.
 */
export function TopLayer({ animation, children }: { animation: Animation; children: ReactNode }) {
  // The keyboard of the screen below would lie over it.
  useLayoutEffect(() => Keyboard.dismiss(), []);
  return (
    <FullWindowOverlay>
      {/* As in a modal, touches and lists have nothing to do with the screen below. */}
      <ListContext.Provider value={null}>
        <ScrollContext.Provider value={null}>
          <Animated.View
            entering={entering[animation]}
            onStartShouldSetResponder={() => true}
            style={StyleSheet.absoluteFill}
          >
            {children}
          </Animated.View>
        </ScrollContext.Provider>
      </ListContext.Provider>
    </FullWindowOverlay>
  );
}
