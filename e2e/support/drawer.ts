import type { Page } from '@playwright/test';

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

const SETTINGS_MENUS = {
  personalDetails: /^(Personal details|個人資料)/,
  account: /^(Account Card|戶口設定)/,
  security: /^(Security|保安設定)/,
  app: /^(App and privacy|應用程式及私隱)/,
};

/** From the home screen or the settings, by a menu of the settings and a part of its row's name. */
export async function openFromSettings(page: Page, menu: keyof typeof SETTINGS_MENUS, name?: string | RegExp) {
  await leaveSettings(page);
  await openFromDrawer(page, /^(Settings|設定)$/);
  await page.getByRole('button', { name: SETTINGS_MENUS[menu] }).click();
  if (name) await page.getByRole('button', { name }).click();
}

const SETTINGS_TITLES =
  /^(Settings|Personal details|Account|Security|App and privacy|設定|個人資料|戶口設定|保安設定|應用程式及私隱)$/;

/** Goes back through the menus of the settings until the home screen shows. */
export async function leaveSettings(page: Page) {
  const home = page.getByTestId('lbl_profile').filter({ visible: true });
  const menu = page.getByRole('heading', { name: SETTINGS_TITLES });
  for (;;) {
    await home.or(menu).first().waitFor();
    const [title] = await menu.allTextContents();
    if (title === undefined) return;
    await page.getByRole('button', { name: /^(Back|返回)$/ }).click();
    await page.getByRole('heading', { name: title, exact: true }).waitFor({ state: 'hidden' });
  }
}
