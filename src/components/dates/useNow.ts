import { useEffect, useState } from 'react';
import { AppState } from 'react-native';
import { type DateValue, toHongKongTime } from './hongKongTime';

const LENGTHS = { minute: 60_000, hour: 3_600_000 };

function useClock(getNextChange: (now: number) => number): number {
  const [now, setNow] = useState(Date.now);
  const next = getNextChange(now);

  useEffect(() => {
    // A timer may fire a moment early. It stands still while the phone sleeps, so the return sets it anew.
    const timer = setTimeout(() => setNow(Math.max(Date.now(), next)), next - Date.now());
    const appState = AppState.addEventListener('change', () => setNow(Date.now()));
    return () => {
      clearTimeout(timer);
      appState.remove();
    };
  }, [next, now]);

  return now;
}

/**
 * The present moment, for rendering: the compiler would keep one that is read from the clock. It moves on when one of
 * the given instants has passed, at midnight in Hong Kong, and when the customer comes back to the app.
 */
export function useNow(...instants: (DateValue | null | undefined)[]): number {
  return useClock((now) => {
    const midnight = toHongKongTime(now).endOf('day').valueOf();
    const coming = instants.flatMap((instant) => (instant ? toHongKongTime(instant).valueOf() : []));
    return Math.min(midnight, ...coming.filter((time) => time >= now)) + 1;
  });
}

/** The same for what changes with every minute or hour. */
export function useNowEach(unit: keyof typeof LENGTHS): number {
  const length = LENGTHS[unit];
  return useClock((now) => (Math.floor(now / length) + 1) * length);
}
