import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { t } from '@/shared/i18n';
import { CrossIcon } from '../icons';
import { COLORS } from '../theme';
import { PressableOpacity } from './PressableOpacity';

type Props = {
  onPress: () => void;
  /** Drawn in place of the cross. */
  icon?: ReactNode;
  /** What a screen reader says; "Close" without one. */
  label?: string;
  hitSlop?: number;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

/** The small cross that closes a toast, dialog, sheet or chip. */
export const CloseButton = ({ onPress, icon, label, hitSlop = 20, style, testID }: Props) => (
  <PressableOpacity
    accessibilityLabel={label ?? t('verificationRequired:close')}
    hitSlop={hitSlop}
    onPress={() => onPress()}
    style={style}
    testID={testID}
  >
    {icon ?? <CrossIcon color={COLORS.Icons.Primary} />}
  </PressableOpacity>
);
