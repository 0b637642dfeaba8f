import { useEffect, useEffectEvent, useRef } from 'react';
import { useIsShown } from '#/core/navigation/useIsShown';

type Options = {
  skip?: boolean;
  /** Nothing has read the data yet, so the first round does not wait. */
  startsAtOnce?: boolean;
};

/**
 * Calls `poll` every `interval` milliseconds while the screen is in front, and at once on a return after a longer
 * absence. A round starts only when the last has ended, and a failed one does not end the polling.
 */
export function usePollWhileShown(
  poll: () => unknown,
  interval: number,
  { skip = false, startsAtOnce = false }: Options = {},
): void {
  const isPolling = useIsShown() && !skip;
  const lastRoundAt = useRef<number>(undefined);
  const onRound = useEffectEvent(async () => poll());

  useEffect(() => {
    if (!isPolling) return;
    let isStopped = false;
    lastRoundAt.current ??= startsAtOnce ? 0 : Date.now();
    let timer = setTimeout(round, Math.max(0, lastRoundAt.current + interval - Date.now()));

    async function round() {
      lastRoundAt.current = Date.now();
      await Promise.allSettled([onRound()]);
      if (!isStopped) timer = setTimeout(round, interval);
    }

    return () => {
      isStopped = true;
      clearTimeout(timer);
    };
  }, [isPolling, interval, startsAtOnce]);
}
