import assert from 'node:assert/strict';
import { setTimeout } from 'node:timers/promises';
import { isDeepStrictEqual } from 'node:util';
import type { Page } from '@playwright/test';
import { PATIENCE_MS } from '../support/patience.ts';

/** Waits until `read` gives the expected value. */
export async function eventually(read: () => Promise<unknown>, expected: unknown) {
  const deadline = Date.now() + PATIENCE_MS;
  while (!isDeepStrictEqual(await read(), expected) && Date.now() < deadline) await setTimeout(50);
  assert.deepEqual(await read(), expected);
}

/** A box of the gallery, and a check of what its input has told its owner. */
export function specimen(page: Page, name: string) {
  const box = page.getByTestId(name);
  const reports = (value: unknown) =>
    eventually(() => box.getByTestId('reported').textContent(), JSON.stringify(value) ?? 'nothing');
  return { box, reports };
}

export async function paste(page: Page, text: string) {
  await page.evaluate((copied) => navigator.clipboard.writeText(copied), text);
  await page.keyboard.press('ControlOrMeta+V');
}

export async function press(page: Page, ...keys: string[]) {
  for (const key of keys) await page.keyboard.press(key);
}
