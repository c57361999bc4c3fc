import { useEffect, useState } from 'react';

/**
 * How many heavy parts of a page may be mounted: one at first, then one more after each render. Touches and frames
 * are handled in between; mounting all at once would freeze a cheap phone.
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
