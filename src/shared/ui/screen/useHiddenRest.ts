import { useRef, useState } from 'react';
import type { LayoutChangeEvent, NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

type Sizes = { content: number; window: number; offset: number };

/**
 * How much of a scroll view's content is hidden below its lower edge, up to `most`. `room` is the empty space at its
 * end.
 */
export function useHiddenRest(room: number, most: number) {
  const [height, setHeight] = useState(0);
  const sizes = useRef<Sizes>({ content: 0, window: 0, offset: 0 });

  const measure = (change: Partial<Sizes>) => {
    const { content, window, offset } = Object.assign(sizes.current, change);
    setHeight(Math.min(Math.max(content - room - window - offset, 0), most));
  };
  const events = {
    onLayout: ({ nativeEvent }: LayoutChangeEvent) => measure({ window: nativeEvent.layout.height }),
    onContentSizeChange: (_width: number, content: number) => measure({ content }),
    onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
      measure({ offset: nativeEvent.contentOffset.y }),
  };
  return { height, events };
}
