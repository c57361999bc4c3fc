import { StyleSheet } from 'react-native';
import { COLORS } from '@/shared/ui';
import { WHEEL_COLORS, WHEEL_FONT } from './theme';
import { WheelText } from './WheelText';

/** An error message. It has a background of its own: red on the brand's colours would be hard to read. */
export const WheelAlert = ({ children, testID }: { children: string; testID?: string }) => (
  <WheelText role="alert" style={styles.alert} testID={testID}>
    {children}
  </WheelText>
);

const styles = StyleSheet.create({
  alert: {
    alignSelf: 'center',
    marginHorizontal: 16,
    paddingVertical: 6,
    paddingHorizontal: 14,
    borderRadius: 16,
    overflow: 'hidden',
    backgroundColor: WHEEL_COLORS.panel,
    fontFamily: WHEEL_FONT.regular,
    fontSize: 14,
    lineHeight: 20,
    textAlign: 'center',
    color: COLORS.Text.Error,
  },
});
