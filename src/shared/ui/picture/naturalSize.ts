import type { ImageLoadEvent } from 'react-native';

/** Calls back with the natural size of a loaded picture. */
export function tellNaturalSize(
  { nativeEvent: { source } }: ImageLoadEvent,
  _uri: string,
  tell: (width: number, height: number) => void,
): void {
  tell(source.width, source.height);
}
