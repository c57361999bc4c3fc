import { useState } from 'react';
import type { ImageLoadEvent } from 'react-native';
import { tellNaturalSize } from './naturalSize';

/** The aspect ratio of a picture once it has loaded, and the `onLoad` that measures it. */
export function useAspectRatio(uri: string) {
  const [shape, setShape] = useState<{ uri: string; aspectRatio: number }>();
  const onLoad = (event: ImageLoadEvent) =>
    tellNaturalSize(event, uri, (width, height) => {
      if (height > 0) setShape({ uri, aspectRatio: width / height });
    });
  // The ratio of an earlier picture does not count.
  return [shape?.uri === uri ? shape.aspectRatio : undefined, onLoad] as const;
}
