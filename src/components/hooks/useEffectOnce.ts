import { useEffect, useEffectEvent, useRef } from 'react';

/** Runs the action when the caller mounts, and not again where React replays its effects. */
export function useEffectOnce(action: () => unknown) {
  const hasRun = useRef(false);
  const run = useEffectEvent(action);

  useEffect(() => {
    if (hasRun.current) return;
    hasRun.current = true;
    run();
  }, []);
}
