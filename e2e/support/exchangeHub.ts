/*
 * Opens the actions dialog and returns its exchange button unpressed, for the caller.
 */
import type { Page } from 'playwright-core';
import { button } from './controls.ts';

/** From the home screen. */
export async function findExchangeEntrance(page: Page) {
  await button(page, 'Actions').click();
  return page.getByRole('dialog').getByRole('button', { name: /exchange/i });
}
