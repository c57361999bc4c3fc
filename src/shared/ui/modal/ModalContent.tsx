import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { KeyboardAwareScrollView } from '@/shared/platform/keyboard';

export type ModalContentProps = {
  children?: ReactNode;
  /** Buttons that stay below the content, however long it is. */
  footer?: ReactNode;
  /** False for content that scrolls itself. */
  scrolls?: boolean;
  /** Style of the scrolled content. */
  scrolledStyle?: StyleProp<ViewStyle>;
};

/**
 * The content of a dialog or sheet. It scrolls when it is too long, so that the buttons stay reachable on every
 * phone.
 */
export const ModalContent = ({ children, footer, scrolls = true, scrolledStyle }: ModalContentProps) => (
  <>
    {scrolls ? (
      <KeyboardAwareScrollView
        bounces={false}
        bottomOffset={24}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={scrolledStyle}
        style={styles.scroll}
      >
        {children}
      </KeyboardAwareScrollView>
    ) : (
      children
    )}
    {footer && <View style={styles.footer}>{footer}</View>}
  </>
);

const styles = StyleSheet.create({
  scroll: { flexGrow: 0, flexShrink: 1 },
  footer: { gap: 8, padding: 16 },
});
