/*
 * Enters a card PIN twice and, for an activation, goes on until the card is ready.
 */
import type { Page } from '@playwright/test';
import { button, see } from './controls.ts';

/**
 * Sends nothing: the caller presses the button that fits its page.
 */
export async function typePin(page: Page, pin: string) {
  await page.getByLabel('Enter PIN', { exact: true }).fill(pin);
  await page.getByLabel('Enter PIN again', { exact: true }).fill(pin);
}

/** The last step of an activation. */
export async function choosePin(page: Page, pin: string) {
  await typePin(page, pin);
  await button(page, 'Activate card').click();
  await see(page, 'Your card is ready to use');
  await button(page, 'Done').click();
}
