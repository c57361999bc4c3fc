import { Image, type ImageSourcePropType, StyleSheet, Text, View } from 'react-native';
import { withdrawalsEmptyPicture } from '../images';
import { COLORS, Typography } from '../theme';

type Props = { title?: string; imageSource?: ImageSourcePropType };

/** The empty state of a list. */
export const EmptyComponent = ({ title, imageSource = withdrawalsEmptyPicture }: Props) => (
  <View style={styles.column}>
    <Image source={imageSource} />
    <Text style={styles.title}>{title}</Text>
  </View>
);

const styles = StyleSheet.create({
  column: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 16, paddingHorizontal: 16 },
  title: { ...Typography.BodyRegular, color: COLORS.Text.Primary, textAlign: 'center' },
});
