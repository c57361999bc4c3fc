import { useEventListener } from 'expo';
import { useVideoPlayer, VideoView } from 'expo-video';
import { useEffect } from 'react';
import type { NativeVideoPlayerProps } from './types';

export function NativeVideoPlayer({ uri, paused, controls, onEnd, style }: NativeVideoPlayerProps) {
  const player = useVideoPlayer(uri);
  useEventListener(player, 'playToEnd', () => onEnd?.());
  useEffect(() => {
    if (paused) player.pause();
    else player.play();
  }, [player, paused]);
  return <VideoView player={player} nativeControls={controls} style={style} />;
}
