import { useState } from 'react';

/** `isLoading` holds while work that was handed to `track` runs. Its failure passes to the caller. */
export function useLoading() {
  const [running, setRunning] = useState(0);

  function track<Result>(work: () => Promise<Result>): Promise<Result> {
    setRunning((count) => count + 1);
    return work().finally(() => setRunning((count) => count - 1));
  }

  return { isLoading: running > 0, track };
}
