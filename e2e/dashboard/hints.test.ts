import assert from 'node:assert/strict';
import { expect, type Locator, type Page } from '@playwright/test';
import { button, press, readAndPress, see } from '../support/controls.ts';
import { recordJumps } from '../support/jumps.ts';
import { journey } from '../support/phone.ts';
import { logIn } from '../support/signIn.ts';

const home = (page: Page) => page.getByTestId('DashboardReady');

async function goHome(page: Page) {
  const back = button(page, /^(Back|Close)$/).first();
  while (!(await home(page).isVisible())) await back.click();
}

journey(
  'credit on hold says what to repay, with the figure of the next page, and is silent once that is paid',
  { customer: 'ada', prepare: ({ practice }) => practice.scenario('ada', 'dpd-14') },
  async ({ page }) => {
    await button(page, 'Not now').click();
    const hint = page.getByText(/Repay at least .* and you can use it again at once/);
    const [, amount = ''] = /least ([\d.,]+)/.exec(await hint.innerText()) ?? [];
    assert.notEqual(amount, '');
    await button(page, 'Hide balances').click();
    await see(page, /Repay at least \*\*\* HKD/);

    await button(page, 'Repay').click();
    await press(page, new RegExp(`Minimum payment.*${amount}`));
    await button(page, 'Repay now').click();
    await button(page, 'Confirm').click();
    await see(page, 'Repayment made');
    await button(page, 'Done').click();
    await goHome(page);
    await expect(page.getByText('Kiv Credit is on hold')).toHaveCount(0);
  },
);

journey(
  'whoever chose miles is asked for their membership until they have linked it',
  { customer: 'ben' },
  async ({ page }) => {
    await see(page, 'Where shall your miles go?');
    await button(page, 'View').click();
    await button(page, 'Link membership').click();
    await page.getByLabel('Membership number').fill('1700550505');
    await page.getByLabel('Family name').fill('Wong');
    await button(page, 'Next').click();
    await readAndPress(page, 'I agree');
    await button(page, 'Confirm').click();
    await see(page, 'Your Zephyr membership is linked');
    await button(page, 'Done').click();
    await goHome(page);
    await expect(page.getByText('Where shall your miles go?')).toHaveCount(0);
  },
);

journey(
  'a hint that comes after the accounts moves none of them, and takes its usual place by the next visit',
  { customer: 'ben', loggedIn: false },
  async (phone) => {
    const { page } = phone;
    const answer = Promise.withResolvers<void>();
    await page.route('**/graphql', async (route) => {
      if (route.request().postDataJSON().operationName === 'DashboardHints') await answer.promise;
      await route.continue();
    });
    const hint = page.getByText('Where shall your miles go?');
    const account = page.getByRole('region', { name: 'Accounts' }).getByRole('button', { name: /Main account/ });
    const topOf = async (place: Locator) => (await place.boundingBox())?.y ?? Number.NaN;

    await logIn(phone);
    await home(page).waitFor();
    const jumps = await recordJumps(page);
    const top = await topOf(account);
    answer.resolve();
    await hint.waitFor();
    assert.equal(await topOf(account), top);
    assert.ok((await topOf(hint)) > top);
    assert.doesNotMatch(JSON.stringify(await jumps()), /Main account/);

    await account.click();
    await goHome(page);
    await expect.poll(async () => (await topOf(hint)) < (await topOf(account))).toBe(true);
  },
);

journey(
  'the note of a closed credit account leads to its statements, and stays away once dismissed',
  { customer: 'ada', prepare: ({ practice }) => practice.scenario('ada', 'credit-closed') },
  async (phone) => {
    const { page } = phone;
    const note = page.getByText('Your Kiv Credit is closed');
    await note.waitFor();
    await button(page, 'Statements').click();
    await press(page, /^\d+ \w+ 20\d\d/);
    await goHome(page);
    await button(page, 'Close').click();
    await note.waitFor({ state: 'detached' });

    await page.reload();
    await logIn(phone);
    await home(page).waitFor();
    await page.getByRole('region', { name: 'What you earn' }).getByText('Interest').waitFor();
    assert.equal(await note.count(), 0);
  },
);

for (const [customer, title, figure] of [
  ['carmen', 'Cashback', '4'],
  ['emily', 'Miles', '4'],
] as const) {
  journey(`${customer}'s benefit tiles say what the pages behind them say`, { customer }, async ({ page }) => {
    const tiles = page.getByRole('region', { name: 'What you earn' });
    const interest = tiles.getByRole('button', { name: /^Interest/ });
    await interest.getByText(/%$/).first().waitFor();
    const [rate = ''] = /[\d.]+%/.exec(await interest.innerText()) ?? [];
    await interest.click();
    await see(page, /Your yearly HKD rate/);
    await page.getByText(rate, { exact: true }).filter({ visible: true }).first().waitFor();
    await goHome(page);

    await tiles.getByRole('button', { name: new RegExp(`^${title}\\s*${figure}`) }).click();
    await see(page, 'How you earn');
    await page.getByText(figure, { exact: true }).filter({ visible: true }).first().waitFor();
    await goHome(page);

    await tiles.getByRole('button', { name: /KivPicks/ }).click();
    await see(page, /KivPicks|offers/i);
  });
}

journey(
  'Discover is marked until the customer has looked, and again when a promotion has begun since',
  { customer: 'ada' },
  async (phone) => {
    const { page } = phone;
    await button(page, 'Discover, something new').click();
    await see(page, 'For you');
    await goHome(page);
    await button(page, 'Discover').waitFor();

    const aMonthAgo = new Date(Date.now() - 30 * 24 * 60 * 60 * 1000).toISOString();
    await page.evaluate(
      (date) => localStorage.setItem('kiv.app.USER_VIEW_DISCOVER_DATE', JSON.stringify(date)),
      aMonthAgo,
    );
    await page.reload();
    await logIn(phone);
    await button(page, 'Discover, something new').waitFor();
  },
);
