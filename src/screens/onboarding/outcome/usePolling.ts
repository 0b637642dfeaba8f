import { useEffect, useEffectEvent } from 'react';

/** Runs `poll` at once and then at intervals, while `isOn`. A failed reading waits for the next. */
export function usePolling(poll: () => Promise<unknown>, interval: number, isOn: boolean): void {
  const readOnce = useEffectEvent(() => void poll().catch(() => undefined));

  useEffect(() => {
    if (!isOn) return;
    readOnce();
    const timer = setInterval(() => readOnce(), interval);
    return () => clearInterval(timer);
  }, [interval, isOn]);
}
