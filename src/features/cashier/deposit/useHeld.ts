import { useState } from 'react';

/** The newest value; while it is held, the one from before. */
export function useHeld<Value>(latest: Value, isHeld: boolean): Value {
  const [value, setValue] = useState(latest);
  if (isHeld || value === latest) return value;
  setValue(latest);
  return latest;
}
