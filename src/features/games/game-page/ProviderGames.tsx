import { GamesBlock, type GameV2, useGames } from '@/entities/games';
import { GameV2Sort } from '@/shared/api/federated';
import { useTranslation } from '@/shared/i18n';

type Props = { provider: string; gameId: GameV2['id'] };

/** The newest games of the same provider, without the one that the page is about. */
export function ProviderGames({ provider, gameId }: Props) {
  const { t } = useTranslation('gameScreen');
  const { games } = useGames({
    providerName: provider,
    excludeId: [gameId],
    sort: GameV2Sort.AddedDate,
    limit: 20,
  });
  if (games.length === 0) return null;
  return (
    <GamesBlock
      title={t('providerGames', { provider })}
      providerName={provider}
      games={games}
      total={games.length}
      horizontal
      twoRows
      buttonTop
    />
  );
}
