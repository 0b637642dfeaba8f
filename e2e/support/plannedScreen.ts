import type { Page } from 'playwright-core';

/** The page that stands in for a screen which is not available yet. */
export const plannedScreen = (page: Page) => page.getByTestId('NotAvailableScreen').filter({ visible: true });

export async function leavePlannedScreen(page: Page) {
  await plannedScreen(page).getByRole('button', { name: 'Back' }).click();
  await plannedScreen(page).waitFor({ state: 'detached' });
}
