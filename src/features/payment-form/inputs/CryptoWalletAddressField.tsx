import { useState } from 'react';
import type { Control } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';
import { ClearButton, Input, TextWidth, Typography, useTextField } from '@/shared/ui';
import type { PaymentFieldConfig } from '../fields';
import type { PaymentFormValues } from '../state/formValues';
import { inputLook } from './fieldLook';

type Props = {
  control: Control<PaymentFormValues>;
  config: PaymentFieldConfig;
  onFocus?: () => void;
};

/**
 * The address of a crypto wallet. When it is too long for the field, both ends are shown while it is not being
 * edited, because people compare those.
 */
export function CryptoWalletAddressField({ control, config, onFocus }: Props) {
  const { ref, ...field } = useTextField({ control, name: 'cryptoWalletAddress', rules: config.rules });
  const [isFocused, setFocused] = useState(false);
  const [room, setRoom] = useState(0);
  const [width, setWidth] = useState(0);
  const isCut = !isFocused && room > 0 && width > room;

  return (
    <View>
      <TextWidth text={field.value} style={styles.text} onWidth={setWidth} />
      <Input
        {...inputLook}
        {...config.inputProps}
        ref={ref}
        value={isCut ? truncateCryptoWalletAddress(field.value) : field.value}
        // Nothing else is removed: without an invalid character the address could be another person's.
        onChangeText={(text) => field.onChange(text.trim())}
        onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout.width)}
        onFocus={() => {
          setFocused(true);
          onFocus?.();
        }}
        onBlur={() => {
          setFocused(false);
          field.onBlur();
        }}
        error={field.error}
        errorText={field.errorText}
        rightIconComponent={field.value ? <ClearButton onPress={() => field.onChange('')} /> : undefined}
        testID="payment.field.cryptoWalletAddress"
      />
    </View>
  );
}

const ENDS = 10;

const truncateCryptoWalletAddress = (address: string): string =>
  address.length > 2 * ENDS + 1 ? `${address.slice(0, ENDS)}…${address.slice(-ENDS)}` : address;

const styles = StyleSheet.create({ text: Typography.Info });
