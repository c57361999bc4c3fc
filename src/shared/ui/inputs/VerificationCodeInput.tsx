import { useLayoutEffect, useRef } from 'react';
import { StyleSheet, Text, TextInput, type TextInputProps, View } from 'react-native';
import { useTranslation } from '@/shared/i18n';
import { COLORS, Typography } from '../theme';
import { editCode } from './codeEntry';
import { ErrorRegion } from './ErrorRegion';

type Props = TextInputProps & {
  code: string;
  setCode: (code: string) => void;
  countInputs?: number;
  error?: string;
  /** Also called with the complete code. */
  onChangeText?: (code: string) => void;
};

/** A one-time code with one cell per digit, controlled by the caller. */
export function VerificationCodeInput({
  code,
  setCode,
  countInputs = 4,
  error,
  testID,
  onChangeText,
  ...textInputProps
}: Props) {
  const { t } = useTranslation('authScreen');
  const cells = useRef<(TextInput | null)[]>([]);
  // Two digits may be typed before the first is rendered: the second must see the first.
  const newest = useRef(code);
  useLayoutEffect(() => {
    newest.current = code;
  }, [code]);

  const changeCell = (index: number, text: string) => {
    const edit = editCode(newest.current, index, text, countInputs);
    if (!edit) return;
    newest.current = edit.code;
    setCode(edit.code);
    onChangeText?.(edit.code);
    cells.current[edit.focus]?.focus();
  };

  return (
    <View>
      <View style={styles.row} testID={testID}>
        {Array.from({ length: countInputs }, (_, index) => (
          <View
            // biome-ignore lint/suspicious/noArrayIndexKey: a cell is its position
            key={index}
            style={[styles.cell, error ? styles.cellError : null]}
            testID={testID && `${testID}.cell.${index}`}
          >
            <TextInput
              accessibilityLabel={`${t('otp')} ${index + 1}/${countInputs}`}
              accessibilityHint={error}
              keyboardType="number-pad"
              maxFontSizeMultiplier={2}
              autoComplete="one-time-code"
              placeholder="-"
              placeholderTextColor={COLORS.Opacity.White[40]}
              selectionColor={COLORS.Text.Disable}
              style={styles.digit}
              testID={testID && `${testID}.input.${index}`}
              {...textInputProps}
              ref={(cell) => {
                cells.current[index] = cell;
              }}
              value={code[index] ?? ''}
              onChangeText={(text) => changeCell(index, text)}
            />
          </View>
        ))}
      </View>
      <View style={styles.errorLine}>
        <ErrorRegion error={error}>{error ? <Text style={styles.error}>{error}</Text> : null}</ErrorRegion>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8 },
  cell: {
    width: 38,
    height: 40,
    borderRadius: 8,
    borderWidth: 1,
    borderColor: COLORS.Divider.Light,
    backgroundColor: COLORS.Divider.Standard,
  },
  cellError: { borderColor: COLORS.Divider.Error },
  digit: {
    flex: 1,
    width: '100%',
    padding: 0,
    fontFamily: Typography.ButtonRegular.fontFamily,
    fontSize: Typography.ButtonRegular.fontSize,
    textAlign: 'center',
    color: COLORS.Text.Primary,
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  // Always there, so that the buttons below don't move when the code is wrong.
  errorLine: { minHeight: Typography.Info.lineHeight, marginTop: 4 },
  error: { ...Typography.Info, color: COLORS.Text.Error },
});
