import { Image, type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { COLORS, PressableOpacity, SvgUriColored, Typography } from '@/shared/ui';

type Props = {
  text: string;
  imageUrl: string;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

/** A picture with one word under it that leads somewhere. */
export const QabListItem = ({ text, imageUrl, onPress, style, testID }: Props) => (
  <PressableOpacity
    role="link"
    aria-label={text}
    onPress={onPress}
    style={[styles.tile, style]}
    testID={testID}
  >
    <View style={styles.picture}>
      {imageUrl.endsWith('svg') ? (
        <SvgUriColored uri={imageUrl} width={QAB_WIDTH} height={PICTURE_HEIGHT} preserveColors />
      ) : (
        imageUrl !== '' && <Image source={{ uri: imageUrl }} resizeMode="cover" style={styles.bitmap} />
      )}
    </View>
    <Text numberOfLines={1} style={styles.label}>
      {text}
    </Text>
  </PressableOpacity>
);

export const QAB_WIDTH = 140;
export const PICTURE_HEIGHT = 80;

const styles = StyleSheet.create({
  tile: { width: QAB_WIDTH, gap: 4 },
  picture: { height: PICTURE_HEIGHT, borderRadius: 10, overflow: 'hidden' },
  bitmap: { width: QAB_WIDTH, height: PICTURE_HEIGHT },
  label: { ...Typography.TitleBold, color: COLORS.Text.Primary },
});
