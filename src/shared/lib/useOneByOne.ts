import { useEffect, useState } from 'react';

/**
 * How many of the heavy parts of a page may be drawn: one at first, then one more after each drawing. Touches and
 * frames come between them, where all at once would stop a cheap phone.
 */
export function useOneByOne(total: number): number {
  const [count, setCount] = useState(1);
  useEffect(() => {
    if (count >= total) return undefined;
    const timer = setTimeout(() => setCount(count + 1));
    return () => clearTimeout(timer);
  }, [count, total]);
  return count;
}
