import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { KeyboardAwareScrollView } from '@/shared/platform/keyboard';

export type ModalContentProps = {
  children?: ReactNode;
  /** Buttons that stay below the content, however long it is. */
  footer?: ReactNode;
  /** False for content that scrolls itself. */
  scrolls?: boolean;
  /** What scrolls. */
  scrolledStyle?: StyleProp<ViewStyle>;
};

/** Whatever does not fit into a dialog or sheet scrolls, so that its buttons can be reached on each phone. */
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
