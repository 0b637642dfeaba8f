import { expect, type Locator, type Page } from '@playwright/test';
import { HUBS, visit } from '../bench/hubs.ts';
import { acceptTerms, fillContact } from '../onboarding/applying.ts';
import { button, press, see } from '../support/controls.ts';
import { findInvestingEntrance, findTransferEntrance, transferNote } from '../support/hubs.ts';
import { PATIENCE_MS } from '../support/patience.ts';
import { journey } from '../support/phone.ts';
import { smsCodeField } from '../support/signIn.ts';

// A computer's window, in which the app has a phone-sized frame, a mouse and a wheel.

const DESKTOP = { customer: 'ada', width: 1440, height: 900 } as const;

const showsWhole = (control: Locator) => expect(control).toBeInViewport({ ratio: 1 });

/** What the wheel has left to scroll of the page around this. */
const leftBelow = (part: Locator) =>
  part.evaluate((element) => {
    let page: Element | null = element;
    while (page && !['auto', 'scroll'].includes(getComputedStyle(page).overflowY)) page = page.parentElement;
    return page ? page.scrollHeight - page.clientHeight - page.scrollTop : 0;
  });

async function turnWheel(page: Page, distance: number) {
  await page.mouse.move(720, 450);
  await page.mouse.wheel(0, distance);
}

/** A key or a drag reaches what lies in front, so the note that opens by itself is closed first. */
async function openBareTransferHub(page: Page) {
  await (await findTransferEntrance(page)).click();
  const note = transferNote(page);
  await page.removeLocatorHandler(note);
  await button(note, 'Got it').click();
  await expect(note).toBeHidden();
}

/** What answers may still be moving or be drawn anew when a key or the mouse arrives. Then the customer tries again. */
const untilItAnswers = (act: () => Promise<void>) => expect(act).toPass({ timeout: PATIENCE_MS });

const PROMPT = { timeout: 2000 };

journey('the wheel reaches the end of every hub, and the frame stands still', DESKTOP, async ({ page }) => {
  const frame = page.locator('#root');
  const place = await frame.boundingBox();
  for (const hub of HUBS) {
    await visit(page, hub, async () => {
      const part = page.getByTestId(hub.readyTestId);
      await expect(async () => {
        await turnWheel(page, 100_000);
        expect(await leftBelow(part), hub.name).toBeLessThan(2);
      }).toPass({ timeout: PATIENCE_MS });
      expect(await frame.boundingBox(), hub.name).toEqual(place);
      await turnWheel(page, -100_000);
    });
  }
});

journey('a mouse reaches all of Invest’s actions and reads a price off its chart', DESKTOP, async ({ page }) => {
  await (await findInvestingEntrance(page)).click();
  await press(page, 'Next page');
  await showsWhole(button(page, 'More').last());
  await showsWhole(button(page, 'Documents'));
  await button(page, 'Corporate actions').click();
  await page.getByRole('tab', { name: 'To choose' }).waitFor();
  await button(page, 'Back').click();

  await page.getByRole('tab', { name: 'Crypto' }).click();
  await showsWhole(page.getByRole('tab', { name: 'Hong Kong' }));
  await showsWhole(page.getByRole('tab', { name: 'US', exact: true }));
  await page.getByRole('tab', { name: 'Home' }).click();

  await page.getByText('Lanternfish Interactive').click();
  const chart = page.getByRole('slider', { name: 'Price chart' });
  await showsWhole(chart);
  await showsWhole(page.getByRole('tab', { name: '5Y' }));
  await untilItAnswers(async () => {
    await turnWheel(page, 0);
    await chart.hover();
    await expect(page.getByText(/^\d{2}:\d{2}$/).first()).toBeVisible(PROMPT);
  });
});

journey('each of the partners’ offers fits the frame', DESKTOP, async ({ page }) => {
  await button(page, /^What’s new/).click();
  await press(page, 'Partner offers');
  const offer = page.getByTestId(/^SelectedMerchantCard-/);
  await showsWhole(offer.first());
  await turnWheel(page, 100_000);
  await offer.last().click();
  await see(page, 'Offers');
});

journey('a mouse swipes a notification without marking its words', DESKTOP, async ({ page }) => {
  await press(page, /^Notifications/);
  const options = page.getByRole('button', { name: /^Options for/ }).first();
  // While the page slides in, a press goes past the row.
  await options.hover();
  await untilItAnswers(async () => {
    // From beside the row: within a button, a browser marks nothing anyway.
    const { x, y, width } = (await options.boundingBox()) ?? { x: 0, y: 0, width: 0 };
    await page.mouse.move(x + width + 6, y + 20);
    await page.mouse.down();
    await page.mouse.move(x - 200, y + 20, { steps: 10 });
    await page.mouse.up();
    await expect(options).toHaveAttribute('aria-expanded', 'true', PROMPT);
  });
  // What lies between the rows may count as an empty line.
  expect(await page.evaluate(() => String(getSelection()).trim())).toBe('');
});

journey('a mouse completes an address, which is not called wrong meanwhile', { width: 1440 }, async ({ page }) => {
  await button(page, 'Open an account').click();
  await acceptTerms(page, 'Hong Kong ID card');
  await page.getByRole('radio', { name: /^Bank account(?! with)/ }).click();
  await button(page, 'Next').click();

  const address = page.getByLabel('Email address');
  await address.fill('yan@');
  // An error that appears between the two halves of a press would move the button away.
  await button(page, '@gmail.com').click({ delay: 100 });
  await expect(address).toHaveValue('yan@gmail.com', PROMPT);
});

const WAYS_TO_ASK = {
  'the mouse': (page: Page) => press(page, 'Send a new code'),
  async 'the keyboard'(page: Page) {
    await expect(smsCodeField(page)).toBeFocused(PROMPT);
    await page.keyboard.press('Tab');
    await expect(button(page, 'Send a new code')).toBeFocused(PROMPT);
    await page.keyboard.press('Enter');
  },
};

for (const [means, askForCode] of Object.entries(WAYS_TO_ASK)) {
  journey(`whoever asks for a new code with ${means} types it at once`, { width: 1440 }, async ({ page, practice }) => {
    await button(page, 'Open an account').click();
    await acceptTerms(page, 'Hong Kong ID card');
    await button(page, 'Next').click();
    await fillContact(page, '55501234');
    await smsCodeField(page).fill('000000');
    await see(page, 'That code isn’t right. Check it and try again.');

    await askForCode(page);
    await see(page, 'Send a new code in');
    await expect(page.getByText('That code isn’t right')).toBeHidden(PROMPT);
    await page.keyboard.type(await practice.latestCode());
    await see(page, 'Choose a new passcode');
  });
}

journey('a mouse that slips on marked text presses all the same', DESKTOP, async ({ page }) => {
  await button(page, 'More').click();
  await button(page, 'Kiv Credit').click();
  await showsWhole(button(page, 'Repay'));
  await page.keyboard.press('Control+a');
  await button(page, 'Repay').hover();
  const { x, y, width, height } = (await button(page, 'Repay').boundingBox()) ?? { x: 0, y: 0, width: 0, height: 0 };
  await page.mouse.down();
  await page.mouse.move(x + width / 2 + 8, y + height / 2 + 8, { steps: 2 });
  await page.mouse.up();
  await expect(page).toHaveTitle(/^Repayments/);
});

journey(
  'a mouse drags a row of cards without pressing one, and its arrows lead to the last',
  DESKTOP,
  async ({ page }) => {
    await openBareTransferHub(page);
    const last = button(page, 'FPS ID');
    const arrows = page.getByTestId('RowArrow');
    await expect(last).not.toBeInViewport();
    await expect(arrows).toHaveCount(0);

    const card = button(page, 'Mobile or email');
    await untilItAnswers(async () => {
      // Unlike `hover`, this never scrolls the row, which the closing note may still cover.
      const { x, y } = (await card.boundingBox()) ?? { x: 0, y: 0 };
      await page.mouse.move(720, 850);
      await page.mouse.move(x + 40, y + 40);
      await expect(arrows).toHaveCount(1, PROMPT);
    });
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

    // An arrow that comes in during a press leaves it to the card: here the row forgets the mouse that rests on it.
    await last.hover();
    await arrows.hover();
    const { x = 0, y = 0 } = (await arrows.boundingBox()) ?? {};
    await arrows.locator('..').dispatchEvent('pointerleave');
    await expect(arrows).toHaveCount(0);
    await page.mouse.down();
    await page.mouse.move(x + 15, y + 15);
    await expect(arrows).toHaveCount(1);
    await page.mouse.up();
    await see(page, 'Pay by phone or email');
  },
);

journey(
  'keys scroll a page as soon as it is open and a row to its cards, and Enter sends an amount on, but no order',
  DESKTOP,
  async ({ page }) => {
    // The cards of the wallet stand still while Tab goes through them.
    const card = button(page, 'Kiv card');
    const place = await card.boundingBox();
    await card.focus();
    for (const name of ['Rewards', 'Credit']) {
      await page.keyboard.press('Tab');
      await expect(button(page, name)).toBeFocused();
    }
    expect(await card.boundingBox()).toEqual(place);

    await openBareTransferHub(page);
    const top = page.getByRole('heading', { name: 'Quick actions' });
    await showsWhole(top);
    // The note that has just closed leaves the focus to the page.
    await expect(page.locator('body')).not.toBeFocused();
    for (const [down, up] of [
      ['PageDown', 'PageUp'],
      ['Space', 'Home'],
    ] as const) {
      await untilItAnswers(async () => {
        await page.keyboard.press(down);
        await expect(top).not.toBeInViewport(PROMPT);
      });
      await untilItAnswers(async () => {
        await page.keyboard.press(up);
        await expect(top).toBeInViewport({ ratio: 1, ...PROMPT });
      });
    }

    const cutOff = button(page, 'Bank account');
    await button(page, 'Mobile or email').focus();
    await page.keyboard.press('Tab');
    await expect(cutOff).toBeFocused();
    await showsWhole(cutOff);
    // A card would cut off a ring that reaches out of its row.
    await expect(cutOff).toHaveCSS('outline-offset', '2px');
    await button(page, 'Mum').focus();
    await expect(button(page, 'Mum')).toHaveCSS('outline-offset', '-2px');

    await button(page, 'Mum').click();
    await button(page, 'Next').click();
    // Nobody has to click the field first.
    const amount = page.getByRole('textbox', { name: 'Amount' });
    await amount.waitFor();
    await page.keyboard.type('7');
    await expect(amount).toHaveValue('7');
    await page.keyboard.press('Backspace');
    // Too early, Enter does nothing, and what is typed next still reaches the field.
    await amount.press('Enter');
    await expect(amount).not.toBeFocused();
    await page.keyboard.type('12.5');
    for (let count = 0; count < 3; count += 1) await page.keyboard.press('Enter');
    const send = button(page, 'Send now');
    await showsWhole(send);
    const cancel = async () => {
      await button(page, 'Cancel').click();
      await expect(page.locator('[role=dialog]')).toHaveCount(0);
    };
    await cancel();

    // Once more, Enter means the same, though it has left its field.
    await page.keyboard.press('Enter');
    await showsWhole(send);
    await cancel();

    // The button that sends comes in while Enter is under way, and is not pressed.
    await amount.focus();
    await button(page, 'Review').evaluate((review: HTMLElement) => {
      document.activeElement?.dispatchEvent(new KeyboardEvent('keydown', { key: 'Enter', bubbles: true }));
      review.click();
      return new Promise((resolve) => setTimeout(resolve, 100));
    });
    await expect(send).toBeEnabled();
  },
);
