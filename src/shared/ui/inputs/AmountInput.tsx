import { useLayoutEffect, useRef, useState } from 'react';
import { Platform, StyleSheet } from 'react-native';
import { useTranslation } from '@/shared/i18n';
import { COLORS } from '../theme';
import {
  amountDigits,
  caretAfterDigits,
  editAmount,
  entryOf,
  isWholeAmount,
  shownAmount,
} from './amountEntry';
import { ClearButton } from './FieldButton';
import { Input, type InputProps } from './Input';

type Props = Omit<InputProps, 'onChangeText'> & {
  currency: string;
  /** Any text: its digits are the amount. Without it the field is uncontrolled. */
  value?: string;
  /** Receives the bare digits. */
  onChangeText?: (digits: string) => void;
  showClearBtn?: boolean;
};

/**
 * An amount in whole units, formatted while it is typed. The cursor stays behind the last digit; only the whole amount
 * can be selected, to type another one over it.
 */
export function AmountInput({
  currency,
  value,
  onChangeText,
  showClearBtn = false,
  disabled = false,
  editable = !disabled,
  containerStyle,
  onFocus,
  ...inputProps
}: Props) {
  const { t } = useTranslation('amountInput');
  const [digits, setDigits] = useState(() => amountDigits(value ?? ''));
  const shown = shownAmount(digits, currency);
  const caret = caretAfterDigits(shown);
  // The text input only reacts to a new selection object, so each correction of the cursor needs one.
  const [selection, setSelection] = useState(selectionAt(caret));

  const [given, setGiven] = useState({ value, currency });
  if (given.value !== value || given.currency !== currency) {
    const next = value === undefined ? digits : amountDigits(value);
    setGiven({ value, currency });
    setDigits(next);
    setSelection(selectionAt(caretAfterDigits(shownAmount(next, currency))));
  }

  // Several keys may come before the first is rendered: each must see the ones before.
  const entry = useRef(entryOf(digits));
  useLayoutEffect(() => {
    // Another value, from a preset for instance, has replaced the typed one.
    if (entry.current.digits !== digits) entry.current = entryOf(digits);
  }, [digits]);
  const change = (next: string) => {
    setDigits(next);
    setSelection(selectionAt(caretAfterDigits(shownAmount(next, currency))));
    onChangeText?.(next);
  };

  return (
    <Input
      placeholder={digits ? undefined : t('placeholder')}
      accessibilityLabel={inputProps.header?.trim() || t('placeholder')}
      keyboardType="number-pad"
      contextMenuHidden
      footerStyle={styles.footer}
      rightIconComponent={
        showClearBtn && digits && digits !== '0' ? <ClearButton onPress={() => change('')} /> : undefined
      }
      {...inputProps}
      containerStyle={[styles.box, containerStyle]}
      disabled={disabled}
      editable={editable}
      value={shown}
      selection={selection}
      onChangeText={(text) => {
        if (!editable) return;
        entry.current = editAmount(text, shownAmount(entry.current.digits, currency), entry.current);
        change(entry.current.digits);
      }}
      onSelectionChange={({ nativeEvent: { selection: moved } }) => {
        if (caret > 0 && (moved.start !== caret || moved.end !== caret))
          setSelection(isWholeAmount(moved, shown) ? moved : selectionAt(caret));
      }}
      onFocus={(event) => {
        // After a blur, editing starts from the amount that is shown.
        entry.current = entryOf(digits);
        // Browsers tell the selection only after the focus: the Tab key selects the whole amount.
        if (caret > 0 && Platform.OS !== 'web') setSelection(selectionAt(caret));
        onFocus?.(event);
      }}
    />
  );
}

const selectionAt = (caret: number) => (caret > 0 ? { start: caret, end: caret } : undefined);

const styles = StyleSheet.create({
  box: { borderRadius: 8 },
  footer: { color: COLORS.PaymentForm.LimitText },
});
