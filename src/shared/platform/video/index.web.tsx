import { useEffect, useRef } from 'react';
import { View } from 'react-native';
import type { NativeVideoPlayerProps } from './types';

export function NativeVideoPlayer({ uri, paused, controls, onEnd, style }: NativeVideoPlayerProps) {
  const video = useRef<HTMLVideoElement>(null);
  // biome-ignore lint/correctness/useExhaustiveDependencies: another video starts anew
  useEffect(() => {
    if (paused) video.current?.pause();
    // A browser may block sound before the first touch: then the player uses the controls.
    else video.current?.play().catch(() => undefined);
  }, [uri, paused]);
  return (
    <View style={style}>
      <video
        ref={video}
        src={uri}
        controls={controls}
        onEnded={onEnd}
        width="100%"
        height="100%"
        playsInline
      />
    </View>
  );
}
