import { Image, type ImageLoadEvent } from 'react-native';

/** The browser's event has lost its picture by now; the address finds it among those that are loaded. */
export function tellNaturalSize(
  _event: ImageLoadEvent,
  uri: string,
  tell: (width: number, height: number) => void,
): void {
  Image.getSize(uri, tell, () => {});
}
