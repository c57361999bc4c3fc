import type { StyleProp, ViewStyle } from 'react-native';

export type NativeVideoPlayerProps = {
  uri: string;
  paused: boolean;
  /** Shows the system's playback controls. */
  controls: boolean;
  /** Playback has reached the end. */
  onEnd?(): void;
  style?: StyleProp<ViewStyle>;
};
