import { useState } from 'react';

/**
 * The value as it was while last visible. Owners clear an overlay's data to close it, and the
 * overlay should not go blank while it fades.
 */
export function useLastShown<Value>(isVisible: boolean, value: Value): Value {
  const [lastShown, setLastShown] = useState(() => value);
  if (isVisible && lastShown !== value) setLastShown(() => value);
  return isVisible ? value : lastShown;
}
