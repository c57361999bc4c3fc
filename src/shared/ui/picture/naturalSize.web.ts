import { Image, type ImageLoadEvent } from 'react-native';

/** The browser's event no longer has the picture, so it is found by its address among the loaded ones. */
export function tellNaturalSize(
  _event: ImageLoadEvent,
  uri: string,
  tell: (width: number, height: number) => void,
): void {
  Image.getSize(uri, tell, () => {});
}
