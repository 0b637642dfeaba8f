import { setTimeout as sleep } from 'node:timers/promises';
import type { Page } from '@playwright/test';
import type { CastName } from '../../bank/customer/cast.ts';
import { createPracticeClient } from '../../bank/practice/client.ts';
import type { Config } from '../../src/core/config/types.ts';
import type {} from '../../src/platform/standIns/OutboxEntry.ts';
import { PATIENCE_MS } from './patience.ts';

export const BACK_ENDS: [name: string, config: Partial<Config>][] = [
  ['ForgeRock', { enableKeycloak: false }],
  ['Keycloak', { enableKeycloak: true }],
];

/** Waits for the logged-in stack by the app's own report of it, so that it holds whatever the home looks like. */
export async function waitForHome(page: Page) {
  await page.waitForFunction(() => {
    const switches = globalThis.kivOutbox
      ?.map((entry) => JSON.stringify(entry))
      .filter((entry) => entry.includes('app_switch_stack'));
    return switches?.at(-1)?.includes('LoggedInStack');
  });
}

/** An event that the bank pushes before the app listens is lost. */
export async function waitUntilListening(url: string, name: CastName) {
  const deadline = Date.now() + PATIENCE_MS;
  while ((await createPracticeClient(url).customer(name)).subscriptions === 0) {
    if (Date.now() > deadline) throw new Error(`The app of ${name} never listened to the bank's events.`);
    await sleep(100);
  }
}
