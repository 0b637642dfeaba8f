import { setTimeout as sleep } from 'node:timers/promises';
import type { Page } from '@playwright/test';
import { PATIENCE_MS } from './patience.ts';

const QUIET_MS = 300;

/** Gives a function that waits until nothing has been on its way, busy or moving for a moment. */
export function watchActivity(page: Page) {
  const pending = new Set<unknown>();
  let lastChange = Date.now();
  page.on('request', (request) => pending.add(request));
  const finish = (request: unknown) => {
    pending.delete(request);
    lastChange = Date.now();
  };
  page.on('requestfinished', finish).on('requestfailed', finish);

  const isBusy = () =>
    page.evaluate(async () => {
      await new Promise((resolve) => requestIdleCallback(resolve, { timeout: 1000 }));
      const isMoving = document
        .getAnimations()
        .some(({ playState, effect }) => playState === 'running' && effect?.getTiming().iterations !== Infinity);
      return isMoving || [...document.querySelectorAll('[aria-busy="true"]')].some((part) => part.checkVisibility());
    });

  return async function settle() {
    const deadline = Date.now() + PATIENCE_MS;
    lastChange = Date.now();
    while (Date.now() < deadline) {
      if ((await isBusy()) || pending.size > 0) lastChange = Date.now();
      else if (Date.now() - lastChange > QUIET_MS) return;
      await sleep(50);
    }
    throw new Error('The screen never stops loading.');
  };
}
