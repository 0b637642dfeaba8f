import { useEffect, useState } from 'react';
import { useNow } from '#/components/dates/useNow';

/** Patience with what takes two answers: the second is asked for after the first, or waits until a connection is free. */
export const FOR_TWO_ANSWERS = 4000;

const BRIEFLY = 1500;

/** Whether to go on waiting for what a view can do without. A late answer holds nobody up, and shows when it comes. */
export function useBriefWait(isWaiting: boolean, patience = BRIEFLY): boolean {
  const [until] = useState(() => Date.now() + patience);
  const now = useNow(until);
  return isWaiting && now <= until;
}

/**
 * Whether what may stand above others has come in time for that; nothing while the view waits for it. The others wait
 * only briefly from when they are known. What comes later needs another place, where it moves nothing away from a
 * finger.
 */
export function useIsInTime(isLoading: boolean, areOthersKnown: boolean): boolean | undefined {
  const [isOver, setIsOver] = useState(false);
  useEffect(() => {
    if (!areOthersKnown) return;
    const timer = setTimeout(() => setIsOver(true), BRIEFLY);
    return () => clearTimeout(timer);
  }, [areOthersKnown]);

  const [isInTime, setIsInTime] = useState<boolean>();
  if (isInTime === undefined && areOthersKnown && (!isLoading || isOver)) setIsInTime(!isLoading);
  return isInTime;
}
