import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { COLORS, Typography } from '@/shared/ui';

type Props = { title: string; text?: string; RightElement?: ReactNode; testID: string };

export const PersonalDataItem = ({ title, text, RightElement, testID }: Props) => (
  <View style={styles.row} testID={testID}>
    <Text style={styles.title} testID={`${testID}.label`}>
      {title}
    </Text>
    <View style={styles.right} testID={`${testID}.value.container`}>
      {text && (
        <Text style={styles.text} testID={`${testID}.value`}>
          {text}
        </Text>
      )}
      {RightElement}
    </View>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  title: { ...Typography.Info, flex: 1, color: COLORS.Text.Info },
  right: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  text: { ...Typography.Info, color: COLORS.Text.Primary },
});
