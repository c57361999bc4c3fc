import { Dimensions, PixelRatio } from 'react-native';

export function screenPixels() {
  const { width, height } = Dimensions.get('window');
  const ratio = PixelRatio.get();
  return { width: width * ratio, height: height * ratio };
}
