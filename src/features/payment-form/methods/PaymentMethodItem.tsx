import { type StyleProp, StyleSheet, Text, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { useCurrency } from '@/entities/profile';
import { COLORS, PressableOpacity, ServerPicture, Typography } from '@/shared/ui';
import { formatLimits } from '../amount/limits';
import type { PaymentMethod } from '../paymentMethod';
import { PaymentMethodTag } from './PaymentMethodTag';

type Props = {
  method: PaymentMethod;
  onPress: (method: PaymentMethod) => void;
  selected?: boolean;
  showLimits?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
};

export function PaymentMethodItem({
  method,
  onPress,
  selected = false,
  showLimits = true,
  containerStyle,
}: Props) {
  const currency = useCurrency();
  const { fontScale } = useWindowDimensions();
  const { id, title, logo, tag, mobileGradient } = method;
  const limits = showLimits && formatLimits(method, currency);
  return (
    <PressableOpacity
      accessibilityState={{ selected }}
      onPress={() => onPress(method)}
      style={[
        styles.row,
        selected && styles.selected,
        // Begins below the tag, which grows with the system's letters.
        !!tag && { paddingTop: 4 + fontScale * Typography.Info.lineHeight },
        containerStyle,
      ]}
      testID={`paymentMethod.${id}`}
    >
      {tag ? <PaymentMethodTag text={tag} {...mobileGradient} /> : null}
      <View style={styles.logo}>{logo ? <ServerPicture uri={logo} width={54} height={32} /> : null}</View>
      <View style={styles.texts}>
        <Text style={styles.title}>{title}</Text>
        {limits ? <Text style={styles.limits}>{limits}</Text> : null}
      </View>
    </PressableOpacity>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 56,
    paddingHorizontal: 16,
    paddingVertical: 11,
    borderRadius: 8,
    borderWidth: 1,
    borderColor: COLORS.PaymentForm.InputBorder,
    backgroundColor: COLORS.PaymentForm.MethodBackground,
  },
  selected: { borderColor: COLORS.Divider.Brand },
  logo: { width: 54, height: 32 },
  texts: { flex: 1, gap: 4 },
  title: { ...Typography.BodyRegular, color: COLORS.PaymentForm.Text },
  limits: { ...Typography.Info, color: COLORS.PaymentForm.LimitText },
});
