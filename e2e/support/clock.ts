import { setTimeout as sleep } from 'node:timers/promises';
import type { Locator } from '@playwright/test';
import { addDays, HOUR, startOfDay } from '../../bank/frame/time.ts';
import type { Phone } from './stage.ts';

const STEP_MS = 1000;
const MOST_STEPS = 120;
const BREATH_MS = 100;

/**
 * A timer of the app that falls due on the way runs once. In a page that is loaded after more than 24 days no timer
 * runs, since the fake clock's own overflows, until a further second is passed.
 */
export async function passTime({ page, practice }: Phone, milliseconds: number) {
  await practice.advanceClock({ seconds: milliseconds / 1000 });
  await page.clock.fastForward(milliseconds);
}

/** By then the bank has done the day's work, and no midnight falls within the journey. It's for before the login. */
export function sleepUntilTen({ bank, passTime }: Phone) {
  const tomorrow = addDays(bank.clock.today(), 1);
  return passTime(Date.parse(startOfDay(tomorrow)) + 10 * HOUR - bank.clock.now().getTime());
}

/** The pauses let requests come back, which the app would otherwise take for timed out. */
export async function passTimeUntil(phone: Phone, shown: Locator) {
  const visible = shown.filter({ visible: true }).first();
  for (let step = 0; step < MOST_STEPS; step++) {
    await sleep(BREATH_MS);
    if (await visible.isVisible()) return;
    await passTime(phone, STEP_MS);
  }
  await visible.waitFor();
}
