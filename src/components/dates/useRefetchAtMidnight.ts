import { useEffect, useEffectEvent, useRef } from 'react';
import { useHongKongToday } from './useHongKongToday';

/** For figures that start afresh each day in Hong Kong: an open page asks for them again then. */
export function useRefetchAtMidnight(refetch: () => unknown): void {
  const today = useHongKongToday();
  const askedOn = useRef(today);
  const askAgain = useEffectEvent(() => void refetch());

  useEffect(() => {
    if (askedOn.current === today) return;
    askedOn.current = today;
    askAgain();
  }, [today]);
}
