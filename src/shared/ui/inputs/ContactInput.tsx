import { use, useEffect, useLayoutEffect, useRef, useState } from 'react';
import type { FieldValues } from 'react-hook-form';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated';
import { useTranslation } from '@/shared/i18n';
import type { ContactFieldMode } from '@/shared/lib/contact';
import { Typography } from '../theme';
import { editContact, isShownAsPhone, shownText, toFormValue } from './contactEntry';
import { contactRules } from './contactRules';
import { DefaultCountry } from './DefaultCountry';
import { ClearButton } from './FieldButton';
import { Input, type InputProps } from './Input';
import { PhoneMaskContext } from './PhoneMaskContext';
import { type FormField, useTextField } from './useTextField';

type Props<Form extends FieldValues> = FormField<Form> &
  Omit<InputProps, 'value' | 'onChangeText'> & {
    /** "auto" takes an e-mail address or a phone number. */
    mode?: ContactFieldMode;
    footer?: string;
    showClearBtn?: boolean;
    /** Of the flag box. */
    countryDropdownContainer?: StyleProp<ViewStyle>;
    inputContainer?: StyleProp<ViewStyle>;
    inputStyle?: StyleProp<TextStyle>;
  };

const PLACEHOLDERS = {
  auto: 'emailPhonePlaceholder',
  email: 'emailPlaceholder',
  phone: 'phonePlaceholder',
} as const;

/** The one field for an e-mail address, a phone number, or either. */
export function ContactInput<Form extends FieldValues>({
  control,
  name,
  mode = 'auto',
  disabled = false,
  placeholder,
  header,
  footer,
  showClearBtn = false,
  countryDropdownContainer,
  inputContainer,
  inputStyle,
  onBlur,
  ...inputProps
}: Props<Form>) {
  const { t } = useTranslation('contactInput');
  const phone = use(PhoneMaskContext);
  const rules = disabled ? undefined : contactRules(t, mode, phone);
  const { ref, value, onChange, ...field } = useTextField({ control, name, rules });
  // The form's value has no national 0 and no hyphens, but the player may go on to type an e-mail address that begins
  // with them.
  const [remembered, setRemembered] = useState('');
  const typed = toFormValue(remembered, mode, phone) === value ? remembered : value;

  // A value that was set by the form, or before the market's mask was known, is converted to what is shown.
  const held = toFormValue(typed, mode, phone);
  useEffect(() => {
    if (held !== value) onChange(held);
  });

  // Several keys may come before the first is rendered: each must see the ones before.
  const last = useRef({ text: '', typed });
  useLayoutEffect(() => {
    // Another value, from the form or the clear button, has replaced the typed one.
    if (last.current.typed !== typed) last.current = { text: '', typed };
  }, [typed]);
  const edit = (next: string) => {
    setRemembered(next);
    onChange(toFormValue(next, mode, phone));
  };
  return (
    <View style={styles.row}>
      <FlagBox
        isOpen={isShownAsPhone(typed, mode, phone)}
        flag={phone.flag}
        isBelowHeader={!!header}
        style={countryDropdownContainer}
      />
      <View style={styles.field}>
        <Input
          ref={ref}
          value={shownText(typed, mode, phone)}
          onChangeText={(text) => {
            const next = editContact(text, last.current.typed, mode, phone, last.current.text);
            last.current = { text, typed: next };
            edit(next);
          }}
          onBlur={(event) => {
            field.onBlur();
            onBlur?.(event);
          }}
          header={header}
          placeholder={placeholder ?? t(PLACEHOLDERS[mode])}
          accessibilityLabel={header?.trim() || placeholder || t(PLACEHOLDERS[mode])}
          footerText={footer}
          error={field.error}
          errorText={field.errorText}
          disabled={disabled}
          autoCapitalize="none"
          autoCorrect={false}
          autoComplete={mode === 'phone' ? 'tel' : 'email'}
          keyboardType={mode === 'phone' ? 'phone-pad' : 'email-address'}
          containerStyle={[styles.box, inputContainer]}
          style={inputStyle}
          rightIconComponent={
            showClearBtn && !disabled && typed ? <ClearButton onPress={() => edit('')} /> : undefined
          }
          {...inputProps}
        />
      </View>
    </View>
  );
}

type FlagBoxProps = {
  isOpen: boolean;
  flag: string;
  isBelowHeader: boolean;
  style: StyleProp<ViewStyle>;
};

function FlagBox({ isOpen, flag, isBelowHeader, style }: FlagBoxProps) {
  const slide = useAnimatedStyle(() => ({
    width: withTiming(isOpen ? 60 : 0, { duration: 200 }),
    marginRight: withTiming(isOpen ? 8 : 0, { duration: 200 }),
    opacity: withTiming(isOpen ? 1 : 0, { duration: 150 }),
  }));
  return (
    <Animated.View aria-hidden={!isOpen} style={[styles.flag, slide]}>
      {isBelowHeader && <View style={styles.headerSpace} />}
      <DefaultCountry flag={flag} containerStyle={style} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', width: '100%' },
  field: { flex: 1 },
  box: { borderRadius: 8 },
  flag: { overflow: 'hidden', alignItems: 'flex-start' },
  headerSpace: { height: Typography.BodyRegular.lineHeight + 8 },
});
