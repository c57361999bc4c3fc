import { useState } from 'react';

/** Returns the newest value, or, while `isHeld`, the one from before. */
export function useHeld<Value>(latest: Value, isHeld: boolean): Value {
  const [value, setValue] = useState(latest);
  if (isHeld || value === latest) return value;
  setValue(latest);
  return latest;
}
