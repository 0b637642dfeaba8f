/*
 * Opens the "More" menu and returns its "Overview" button unpressed.
 */
import type { Page } from 'playwright-core';
import { button } from './controls.ts';

export async function findInsuranceEntrance(page: Page) {
  await button(page, 'More').click();
  return button(page, 'Overview');
}
