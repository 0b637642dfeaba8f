import { useEffect, useEffectEvent, useRef } from 'react';

/**
 * Runs `poll` at once and then at intervals, while `isOn`. A failed reading waits for the next. `isShown` tells a late
 * answer whether the screen is still there.
 */
export function usePolling(poll: (isShown: () => boolean) => Promise<unknown>, interval: number, isOn: boolean): void {
  const isMounted = useRef(false);
  const readOnce = useEffectEvent(() => void poll(() => isMounted.current).catch(() => undefined));

  useEffect(() => {
    isMounted.current = true;
    return () => {
      isMounted.current = false;
    };
  }, []);

  useEffect(() => {
    if (!isOn) return;
    readOnce();
    const timer = setInterval(() => readOnce(), interval);
    return () => clearInterval(timer);
  }, [interval, isOn]);
}
