import { setTimeout as sleep } from 'node:timers/promises';
import type { Locator } from '@playwright/test';
import type { Phone } from './stage.ts';

const STEP_MS = 1000;
const MOST_STEPS = 120;
const BREATH_MS = 100;

/** A timer of the app that falls due on the way runs once. */
export async function passTime({ page, practice }: Phone, milliseconds: number) {
  await practice.advanceClock({ seconds: milliseconds / 1000 });
  await page.clock.fastForward(milliseconds);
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
