import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useTranslation } from '@/shared/i18n';
import { SwitchSelector } from '@/shared/ui';

/**
 * The chosen type of sign-in: the market's first one until the player has chosen, and when his choice is no longer
 * offered.
 */
export function useChosenType(types: readonly string[]) {
  const [chosen, setType] = useState<string>();
  const type = chosen && types.includes(chosen) ? chosen : (types[0] ?? 'password');
  return { type, setType };
}

type Props = {
  types: readonly string[];
  type: string;
  onChange: (type: string) => void;
  testID: string;
};

/** Password or one-time code, where the market leaves the choice. */
export function TypeSwitch({ types, type, onChange, testID }: Props) {
  const { t } = useTranslation('authScreen');
  if (types.length < 2) return null;
  return (
    <SwitchSelector
      // It keeps its own position, so other types need a new one.
      key={types.join()}
      states={types.map((value) => ({ value, title: value === 'otp' ? t('otp') : t('password') }))}
      initialStateIndex={types.indexOf(type)}
      onChange={onChange}
      containerStyle={styles.margins}
      testID={testID}
    />
  );
}

const styles = StyleSheet.create({ margins: { marginBottom: 16 } });
