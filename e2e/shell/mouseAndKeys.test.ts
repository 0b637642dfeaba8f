import { expect, type Locator } from '@playwright/test';
import { button, see } from '../support/controls.ts';
import { openTransferHub } from '../support/hubs.ts';
import { journey } from '../support/phone.ts';

// A computer's window, in which the app has a phone-sized frame.
const DESKTOP = { customer: 'ada', width: 1440, height: 900 } as const;

const showsWhole = (part: Locator) => expect(part).toBeInViewport({ ratio: 1 });

journey(
  'a mouse drags a row of cards without pressing one, and its arrows lead to the last',
  DESKTOP,
  async (phone) => {
    const { page } = phone;
    await openTransferHub(page);
    const last = button(page, 'FPS ID');
    const arrows = page.getByTestId('RowArrow');
    await expect(last).not.toBeInViewport();
    await expect(arrows).toHaveCount(0);

    await button(page, 'Mobile or email').hover();
    await expect(arrows).toHaveCount(1);
    await page.mouse.down();
    await page.mouse.move(600, 200, { steps: 8 });
    await page.mouse.up();
    await showsWhole(button(page, 'Bank account'));
    await expect(arrows).toHaveCount(2);

    await arrows.last().click();
    await showsWhole(last);
    await expect(arrows).toHaveCount(1);
    await page.mouse.move(720, 850);
    await expect(arrows).toHaveCount(0);
    await last.click();
    await see(page, 'Pay an FPS ID');
  },
);

journey(
  'keys scroll a page as soon as it is open, and Enter sends an amount on, but no order',
  DESKTOP,
  async (phone) => {
    const { page } = phone;
    await openTransferHub(page);
    const top = page.getByRole('heading', { name: 'Quick actions' });
    await showsWhole(top);
    for (const [down, up] of [
      ['PageDown', 'PageUp'],
      ['Space', 'Home'],
    ] as const) {
      await page.keyboard.press(down);
      await expect(top).not.toBeInViewport();
      await page.keyboard.press(up);
      await showsWhole(top);
    }

    await button(page, 'Mum').click();
    await button(page, 'Next').click();
    await page.getByRole('textbox', { name: 'Amount' }).fill('12.5');
    for (let press = 0; press < 3; press += 1) await page.keyboard.press('Enter');
    await showsWhole(button(page, 'Send now'));
  },
);
