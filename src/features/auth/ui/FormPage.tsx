import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { KeyboardAwareScrollView } from 'react-native-keyboard-controller';
import {
  AdditionalHeader,
  type AdditionalHeaderProps,
  COLORS,
  DismissKeyboardScrollContent,
} from '@/shared/ui';

type Props = Pick<AdditionalHeaderProps, 'title' | 'withBackBtn'> & {
  /** Where the back arrow leads when not out of the sign-in altogether. */
  goBack?: () => void;
  children: ReactNode;
};

/** A sign-in page: what the player types into stays above the keyboard, and a tap beside it hides the keyboard. */
export function FormPage({ goBack, children, ...header }: Props) {
  const navigation = useNavigation();
  return (
    <KeyboardAwareScrollView
      bottomOffset={24}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={styles.content}
      style={styles.page}
    >
      <DismissKeyboardScrollContent>
        <AdditionalHeader {...header} goBack={goBack ?? (() => navigation.getParent()?.goBack())} />
        {children}
      </DismissKeyboardScrollContent>
    </KeyboardAwareScrollView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: COLORS.Background.Black },
  content: { flexGrow: 1, paddingBottom: 24 },
});
