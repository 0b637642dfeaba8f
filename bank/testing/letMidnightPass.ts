import { setTimeout as sleep } from 'node:timers/promises';
import { dayOf, endOfDay, SECOND } from '../frame/time.ts';

// Taken before a test holds the clock: its own midnights are meant.
const { now } = Date;

/**
 * Waits for midnight in Hong Kong if it is as near as that. Interest and the other work of a new day would change the
 * figures of a test that is under way.
 */
export async function letMidnightPass(margin: number): Promise<void> {
  const left = Date.parse(endOfDay(dayOf(new Date(now())))) - now();
  if (left < margin) await sleep(left + SECOND);
}
