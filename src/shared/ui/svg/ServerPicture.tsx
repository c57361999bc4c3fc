import { Image, type ImageStyle, type StyleProp, View } from 'react-native';
import { isSvgAddress } from '@/shared/lib/urls';
import { SvgUriColored } from './SvgUriColored';

type Props = {
  uri: string;
  width: number;
  height?: number;
  style?: StyleProp<ImageStyle>;
  testID?: string;
};

/** A decorative picture from the server, SVG or bitmap. Its space is reserved while it loads. */
export function ServerPicture({ uri, width, height = width, style, testID }: Props) {
  const size = { width, height };
  return isSvgAddress(uri) ? (
    <View aria-hidden style={size} testID={testID}>
      <SvgUriColored uri={uri} {...size} preserveColors />
    </View>
  ) : (
    <Image aria-hidden source={{ uri }} resizeMode="contain" style={[size, style]} testID={testID} />
  );
}
