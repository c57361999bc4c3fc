import { keepGood } from '@/shared/lib/keepGood';
import { storage } from '@/shared/platform/storage';
import { createPlayerStore } from '@/shared/session';

const KEY = 'searchHistory';
const LONGEST = 5;

type SearchHistory = {
  /** What was searched for, the newest first. */
  searchHistory: string[];
  addToHistory(text: string): void;
  removeFromHistory(text: string): void;
  clearHistory(): void;
};

/** The last searches on this device. */
export const useSearchHistory = createPlayerStore<SearchHistory>((set, get) => {
  const write = (searchHistory: string[]) => {
    set({ searchHistory });
    storage.set(KEY, JSON.stringify(searchHistory));
  };
  const without = (text: string) => get().searchHistory.filter((entry) => entry !== text);
  return {
    searchHistory: [],
    addToHistory: (text) => write([text, ...without(text)].slice(0, LONGEST)),
    removeFromHistory: (text) => write(without(text)),
    clearHistory() {
      set({ searchHistory: [] });
      storage.remove(KEY);
    },
  };
});

useSearchHistory.setState({ searchHistory: readStored() });

function readStored(): string[] {
  try {
    return keepGood<string>(JSON.parse(storage.getString(KEY) ?? '[]'), (text) => typeof text === 'string');
  } catch {
    return [];
  }
}
