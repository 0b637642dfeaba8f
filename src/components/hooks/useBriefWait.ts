import { useState } from 'react';
import { useNow } from '#/components/dates/useNow';

/** Patience with what takes two answers, the second of which is asked for after the first. */
export const FOR_TWO_ANSWERS = 3000;

/** Whether to go on waiting for what a view can do without. A late answer holds nobody up, and shows when it comes. */
export function useBriefWait(isWaiting: boolean, patience = 1500): boolean {
  const [until] = useState(() => Date.now() + patience);
  const now = useNow(until);
  return isWaiting && now <= until;
}
