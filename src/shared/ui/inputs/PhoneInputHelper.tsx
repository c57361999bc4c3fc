import { use } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useTranslation } from '@/shared/i18n';
import { COLORS, Typography } from '../theme';
import { DefaultCountry } from './DefaultCountry';
import { FlagSelector } from './FlagSelector';
import { Input, type InputProps } from './Input';
import { PhoneMaskContext } from './PhoneMaskContext';

export type PhoneRowProps = {
  header?: string;
  disableHeader?: boolean;
  placeholder?: string;
  footer?: string;
  disabled?: boolean;
  /** Whether the player may pick a flag; the number's mask stays that of the market. */
  dropdown?: boolean;
};

type Props = PhoneRowProps & {
  /** Called with the digits, including those of the dial code. */
  formikOnChange: (digits: string) => void;
  defaultValue?: string;
  error?: { readonly message?: string };
  textInputProps?: InputProps;
};

const ignoreCountry = () => {};

/** A flag and beside it a phone field in the market's mask. */
export function PhoneInputHelper({
  header,
  disableHeader = false,
  placeholder,
  footer,
  formikOnChange,
  defaultValue,
  disabled,
  error,
  dropdown = true,
  textInputProps,
}: Props) {
  const { t } = useTranslation('phoneInput');
  const { flag } = use(PhoneMaskContext);
  return (
    <View style={styles.row}>
      <View>
        {header && !disableHeader ? <Text style={styles.header}>{header}</Text> : null}
        {dropdown ? <FlagSelector onChange={ignoreCountry} /> : <DefaultCountry flag={flag} />}
      </View>
      <View style={styles.field}>
        <Input
          {...textInputProps}
          isPhoneInput
          placeholder={placeholder ?? t('phonePlaceholder')}
          // The space aligns the box with the flag, which is below its header.
          header={disableHeader ? undefined : ' '}
          accessibilityLabel={header ?? t('phoneHeader')}
          error={error !== undefined}
          errorText={error?.message}
          footerText={footer}
          disabled={disabled}
          defaultValue={defaultValue}
          onChangeText={(_shown, digits = '') => {
            textInputProps?.onChangeText?.(digits);
            formikOnChange(digits);
          }}
          contextMenuHidden
          autoCorrect={false}
          autoCapitalize="none"
          autoComplete="tel"
          returnKeyType="done"
          keyboardType="phone-pad"
          containerStyle={styles.box}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8 },
  field: { flex: 1 },
  header: { ...Typography.BodyRegular, color: COLORS.Text.Primary, marginBottom: 8 },
  box: { borderRadius: 8 },
});
