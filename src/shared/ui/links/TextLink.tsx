import { StyleSheet, Text } from 'react-native';
import { COLORS } from '../theme';

type Props = { title: string; onPress: () => void; testID?: string };

/** A link within a sentence, for use inside a `Text`. */
export const TextLink = ({ title, onPress, testID }: Props) => (
  <Text role="link" onPress={onPress} style={styles.link} testID={testID}>
    {title}
  </Text>
);

const styles = StyleSheet.create({
  link: { color: COLORS.Text.Brand, textDecorationLine: 'underline' },
});
