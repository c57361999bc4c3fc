import { useState } from 'react';
import { Image } from 'react-native';
import { COLORS, GAME_IMAGE_FALLBACK } from '@/shared/ui';
import type { GameV2 } from '../gameV2';

type Pictured = Pick<GameV2, 'icon' | 'providerIcon'>;

/** The address of a game's picture, empty when it has none. */
export const getGamePicture = ({ icon, providerIcon }: Pictured): string => icon?.url || providerIcon || '';

type Props = { game: Pictured; width: number; borderRadius?: number };

/** Starts empty for each picture, so that a recycled tile never shows the previous game's. */
export function GamePicture({ game, width, borderRadius = 16 }: Props) {
  const uri = getGamePicture(game);
  const [failed, setFailed] = useState<string>();
  const hasPicture = !!uri && failed !== uri;
  return (
    <Image
      key={uri}
      source={hasPicture ? { uri } : GAME_IMAGE_FALLBACK}
      onError={() => setFailed(uri)}
      style={{ width, height: width, borderRadius, backgroundColor: COLORS.Background.Card }}
    />
  );
}
