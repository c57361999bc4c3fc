import { StyleSheet } from 'react-native';
import { COLORS } from '@/shared/ui';

/** Payment forms have colours of their own: some brands have light forms on dark screens. */
export const fieldLook = StyleSheet.create({
  box: {
    borderRadius: 8,
    borderColor: COLORS.PaymentForm.InputBorder,
    backgroundColor: COLORS.PaymentForm.InputBackground,
  },
  disabledBox: {
    borderColor: COLORS.PaymentForm.InputBorderDisabled,
    backgroundColor: COLORS.PaymentForm.InputBackgroundDisabled,
  },
  text: { color: COLORS.PaymentForm.InputText },
});

/** The same for the kit's `Input`. */
export const inputLook = {
  containerStyle: fieldLook.box,
  disabledContainerStyle: fieldLook.disabledBox,
  style: fieldLook.text,
  placeholderTextColor: COLORS.PaymentForm.InputPlaceholder,
};
