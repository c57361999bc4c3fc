import type { ReactNode } from 'react';
import { Pressable } from 'react-native';
import { useTranslation } from '@/shared/i18n';
import { CrossIcon } from '../icons';
import { keepFocus } from './keepFocus';

type Props = {
  label: string;
  onPress: () => void;
  disabled?: boolean;
  children: ReactNode;
  testID?: string;
};

/** An icon inside a text field that can be pressed while the player types. */
export const FieldButton = ({ label, onPress, disabled, children, testID }: Props) => (
  <Pressable
    {...keepFocus}
    role="button"
    accessibilityLabel={label}
    disabled={disabled}
    hitSlop={8}
    onPress={() => onPress()}
    testID={testID}
  >
    {children}
  </Pressable>
);

export function ClearButton({ onPress, testID }: Pick<Props, 'onPress' | 'testID'>) {
  const { t } = useTranslation('searchInput');
  return (
    <FieldButton label={t('clear')} onPress={onPress} testID={testID}>
      <CrossIcon />
    </FieldButton>
  );
}
