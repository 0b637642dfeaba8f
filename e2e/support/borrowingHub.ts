/*
 * Presses "More" and returns the "Borrow" button, not yet pressed.
 */
import type { Page } from 'playwright-core';
import { button } from './controls.ts';

/** From the home screen. */
export async function findBorrowingEntrance(page: Page) {
  await button(page, 'More').click();
  return button(page, 'Borrow');
}
