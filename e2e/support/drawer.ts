import type { Page } from 'playwright-core';

export const drawer = (page: Page) => page.getByRole('navigation', { name: /^(Menu|選單)$/ });

export async function openDrawer(page: Page) {
  await page.getByTestId('lbl_profile').click();
  await drawer(page).waitFor();
}

/** From the home screen, by the row's name. */
export async function openFromDrawer(page: Page, name: string | RegExp) {
  await openDrawer(page);
  await drawer(page).getByRole('button', { name, exact: true }).click();
}
