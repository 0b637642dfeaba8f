/*
 * Counts down to a fixed end time and calls onEnd once when it is reached; stop ends it without
 * that call.
 */
import { useEffect, useEffectEvent, useState } from 'react';

const TICK = 250;

export function useCountdown(onEnd: () => void) {
  const [endsAt, setEndsAt] = useState<number>();
  const [remaining, setRemaining] = useState(0);
  const end = useEffectEvent(onEnd);

  useEffect(() => {
    if (endsAt === undefined) return;
    const timer = setInterval(() => {
      // Measured against the clock and not by counting ticks, so late ticks do not lengthen the
      // wait.
      const left = Math.max(0, endsAt - Date.now());
      setRemaining(left);
      if (left > 0) return;
      setEndsAt(undefined);
      end();
    }, TICK);
    return () => clearInterval(timer);
  }, [endsAt]);

  function start(milliseconds: number) {
    setRemaining(milliseconds);
    setEndsAt(Date.now() + milliseconds);
  }

  return { remaining, start, stop: () => setEndsAt(undefined) };
}
