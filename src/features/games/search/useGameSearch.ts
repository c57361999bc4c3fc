import { useEffect, useState } from 'react';
import { usePagedGames, useProviders } from '@/entities/games';
import { trimBlanks } from '@/shared/lib/typedText';
import { GamesDocument } from '../api/search.federated';
import { debounce } from './debounce';
import { useSearchHistory } from './useSearchHistory';

const PAUSE_MS = 500;
const MOST_PROVIDERS = 6;

/** Searches games and providers by a part of their name while the player types, and remembers what was searched for. */
export function useGameSearch() {
  const [rawText, setText] = useState('');
  const [handleSearchChange] = useState(() => debounce(setText, PAUSE_MS));
  useEffect(() => handleSearchChange.cancel, [handleSearchChange]);
  const instantSearch = (text: string) => {
    handleSearchChange.cancel();
    setText(text);
  };

  const text = trimBlanks(rawText);
  // Cached results show at once and are refreshed.
  const games = usePagedGames(
    GamesDocument,
    { name: text, limit: 20 },
    { skip: !text, fetchPolicy: 'cache-and-network' },
  );
  const isAnswered = !!games.data;
  useEffect(() => {
    if (text && isAnswered) useSearchHistory.getState().addToHistory(text);
  }, [text, isAnswered]);

  const { providers } = useProviders();
  const matches = providers.filter(({ provider }) => provider?.toLowerCase().includes(text.toLowerCase()));
  return {
    text,
    games,
    providers: matches.slice(0, MOST_PROVIDERS),
    handleSearchChange,
    instantSearch,
    clearSearch: () => instantSearch(''),
  };
}
