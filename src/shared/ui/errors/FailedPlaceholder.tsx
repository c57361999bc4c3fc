import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useTranslation } from '@/shared/i18n';
import { PressableOpacity } from '../button';
import { RestingSkeletons } from '../skeleton';
import { COLORS, Typography } from '../theme';

type Props = {
  /** The placeholder from the loading state, so that nothing around it moves. */
  children: ReactNode;
  onRetry: () => void;
  testID?: string;
};

/** The place of something that failed to load, with a retry button. */
export function FailedPlaceholder({ children, onRetry, testID }: Props) {
  const { t } = useTranslation('errorPlaceholder');
  return (
    <View testID={testID}>
      <View aria-hidden style={styles.placeholder}>
        <RestingSkeletons>{children}</RestingSkeletons>
      </View>
      <View style={styles.centre}>
        <PressableOpacity
          role="button"
          aria-label={`${t('defaultTitle')}. ${t('defaultRetryButton')}`}
          onPress={onRetry}
          hitSlop={8}
          style={styles.button}
          testID={testID && `${testID}.retry`}
        >
          <Text style={styles.label}>{t('defaultRetryButton')}</Text>
        </PressableOpacity>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  placeholder: { opacity: 0.5, pointerEvents: 'none' },
  centre: {
    position: 'absolute',
    inset: 0,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'box-none',
  },
  button: {
    paddingVertical: 8,
    paddingHorizontal: 16,
    borderRadius: 16,
    backgroundColor: COLORS.Background.Tag,
  },
  label: { ...Typography.ButtonSemibold, color: COLORS.Text.Primary },
});
