import type { ReactNode } from 'react';
import { ActivityIndicator, Image, type ImageSourcePropType, StyleSheet, Text, View } from 'react-native';
import { Button, COLORS, Typography } from '@/shared/ui';

type Props = {
  imageSource: ImageSourcePropType;
  title: string;
  secondaryText: string;
  buttonTitle: string;
  onPress: () => void;
  /** The outcome is still being asked for. */
  isBusy?: boolean;
  /** Below the button. */
  children?: ReactNode;
};

/** What has become of a deposit, and the way on. */
export const DepositResponse = ({
  imageSource,
  title,
  secondaryText,
  buttonTitle,
  onPress,
  isBusy = false,
  children,
}: Props) => (
  <View style={styles.column} aria-live="polite">
    <Image aria-hidden source={imageSource} style={styles.picture} resizeMode="contain" />
    <Text role="heading" style={styles.title}>
      {title}
    </Text>
    {isBusy && <ActivityIndicator color={COLORS.Icons.Brand} />}
    <Text style={styles.secondary}>{secondaryText}</Text>
    <View style={styles.actions}>
      <Button title={buttonTitle} onPress={onPress} testID="depositResponse.button" />
      {children}
    </View>
  </View>
);

const styles = StyleSheet.create({
  column: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 16, paddingVertical: 24 },
  picture: { width: 240, height: 180, maxWidth: '100%' },
  title: { ...Typography.Headline1Bold, color: COLORS.Text.Primary, textAlign: 'center' },
  secondary: { ...Typography.BodyRegular, color: COLORS.Text.Info, textAlign: 'center' },
  actions: { alignSelf: 'stretch', alignItems: 'stretch', gap: 20, marginTop: 16 },
});
