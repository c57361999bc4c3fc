import { useState } from 'react';
import type { ImageLoadEvent } from 'react-native';
import { tellNaturalSize } from './naturalSize';

/** The width of a picture over its height, once it has loaded, and the `onLoad` that finds it. */
export function useAspectRatio(uri: string) {
  const [shape, setShape] = useState<{ uri: string; aspectRatio: number }>();
  const onLoad = (event: ImageLoadEvent) =>
    tellNaturalSize(event, uri, (width, height) => {
      if (height > 0) setShape({ uri, aspectRatio: width / height });
    });
  // The shape of another picture tells nothing about this one.
  return [shape?.uri === uri ? shape.aspectRatio : undefined, onLoad] as const;
}
