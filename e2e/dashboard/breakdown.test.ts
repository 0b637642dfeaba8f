import { expect, type Page } from '@playwright/test';
import { button, press, see } from '../support/controls.ts';
import { journey } from '../support/phone.ts';

/** How far the page is scrolled. */
const depth = (page: Page) =>
  page.getByTestId('DashboardLiveBalance').evaluate((headline) => Math.round(headline.getBoundingClientRect().top));

journey(
  'the home screen stands where Ada left it with its breakdown open, whose cards a mouse drags',
  { customer: 'ada', width: 1440, height: 900 },
  async ({ page }) => {
    await press(page, 'View breakdown');
    const row = page.getByTestId('AccountListItem').first();
    await row.hover();
    const { x = 0, y = 0 } = (await row.boundingBox()) ?? {};
    await page.mouse.move(x + 250, y + 10);
    await page.mouse.down();
    await page.mouse.move(x + 130, y + 10, { steps: 5 });
    await page.mouse.up();
    await expect(page.getByText('Spent this month')).toBeInViewport({ ratio: 1 });

    await page.mouse.wheel(0, 300);
    await expect.poll(() => depth(page)).toBeLessThan(0);
    const left = await depth(page);
    for (let visit = 0; visit < 2; visit++) {
      await button(page, /^Notifications/).click();
      await see(page, 'Notifications');
      await press(page, 'Back');
      await button(page, /^Notifications/).waitFor();
    }
    expect(await depth(page)).toBe(left);
  },
);
