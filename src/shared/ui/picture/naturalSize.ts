import type { ImageLoadEvent } from 'react-native';

/** Tells how large the picture that has loaded is by itself. */
export function tellNaturalSize(
  { nativeEvent: { source } }: ImageLoadEvent,
  _uri: string,
  tell: (width: number, height: number) => void,
): void {
  tell(source.width, source.height);
}
