/*
 * Drives the app in a browser as different customers and checks the accounts screen, the main
 * account and its rules against known figures. Each journey gets a phone with a page and a
 * practice handle, which reads the ledger, plays scenarios such as money arriving, and slows or
 * drops named operations. The helpers build on each other: goToMainAccount presses a button on the
 * screen that goToAccounts opens. Most checks wait for a text to appear, and only then do the
 * one-off reads of text, counts or positions follow, because those do not wait by themselves.
 */
import assert from 'node:assert/strict';
import { expect, type Locator, type Page } from '@playwright/test';
import { Decimal } from 'decimal.js';
import { button } from '../support/controls.ts';
import { openFromDrawer } from '../support/drawer.ts';
import { ANY_AMOUNT, written } from '../support/figures.ts';
import { recordJumps } from '../support/jumps.ts';
import { journey } from '../support/phone.ts';
import { logIn } from '../support/signIn.ts';

const total = (page: Page) => page.getByTestId('AccountBalance');
const header = (page: Page) => page.getByTestId('AccountHeader');
/**
 * The exact name keeps a card from being confused with one whose name merely contains it.
 */
const card = (page: Page, name: string) => page.getByRole('region', { name, exact: true });
/**
 * Doubles as an assertion: it fails if no matching element becomes visible in time, and also if
 * several match, since Playwright's waitFor wants a single one.
 */
const shows = (place: Locator, hasText: string | RegExp) => place.filter({ hasText }).waitFor();
const pageText = (page: Page) => page.locator('body').innerText();

/**
 * This button marks the end of the accounts screen. Names are given in both languages here and
 * below because one journey runs in Chinese.
 */
const endOfAccounts = (page: Page) => button(page, /^(Statements|月結單)$/);

/**
 * Waiting for the exchange offer means that a journey which holds that part back cannot use this
 * helper.
 */
async function goToAccounts(page: Page) {
  await openFromDrawer(page, /^(Accounts|戶口)$/);
  await page.getByText(/^(Exchange now|立即兌換)$/).waitFor();
}

async function goToMainAccount(page: Page) {
  await button(page, /^(Main account|主要戶口)$/).click();
  await header(page).waitFor();
}

/** What each row of the account screen is worth in Hong Kong dollars, added up. */
async function addUpRows(page: Page) {
  // The button that unfolds more currencies is no row of its own and is left out.
  const rows = await page
    .getByRole('region')
    .getByRole('button')
    .filter({ hasNotText: 'more currencies' })
    .allInnerTexts();
  // Takes the first figure with two decimals that stands before HKD and drops its commas, so
  // 186,420.50 becomes 186420.50. A row without such a figure counts as 0.
  const amounts = rows.map((row) => row.match(/([\d,]+\.\d\d)\sHKD/)?.[1]?.replaceAll(',', '') ?? 0);
  // Decimal adds without binary rounding errors, and two fixed decimals make the sum comparable
  // with the ledger's string.
  return Decimal.sum(...amounts).toFixed(2);
}

// Registers one journey per customer. Only carmen needs a scenario first; for the others prepare
// yields false and does nothing.
for (const name of ['ada', 'ben', 'carmen', 'frankie'] as const) {
  journey(
    `${name}'s accounts agree with the ledger, and their rows add up to the total`,
    { customer: name, prepare: ({ practice }) => name === 'carmen' && practice.scenario(name, 'credit-overpaid') },
    async (phone) => {
      const { page } = phone;
      const ledger = await phone.practice.balances(name);
      await goToAccounts(page);

      const mainAccount = card(page, 'Main account');
      const folded = button(mainAccount, /more currencies/);
      // Rows that stay folded would be missing from the checks of single currencies, and not every
      // customer has the button.
      if (await folded.isVisible()) await folded.click();

      await shows(total(page), written(ledger.assetsInHkd));
      for (const [currency, amount] of Object.entries(ledger.main)) {
        // Yen are shown without decimals, so 12000 reads 12,000, while other currencies go through
        // written.
        const figure = currency === 'JPY' ? Number(amount).toLocaleString('en') : written(amount, '').trim();
        await shows(mainAccount, `${figure} ${currency}`);
      }
      assert.equal(await addUpRows(page), ledger.assetsInHkd);
      assert.equal(await button(page, 'Create a goal').count(), name === 'carmen' ? 0 : 1);
    },
  );
}

journey(
  'the eye hides every amount of the account screens, also after the next login',
  { customer: 'ada' },
  async (phone) => {
    const { page } = phone;
    await goToAccounts(page);
    await button(page, 'Hide balances').click();
    // The mask has to be there before the page's text is read, as that read happens once and does
    // not wait.
    await shows(total(page), '*** HKD');
    assert.doesNotMatch(await pageText(page), ANY_AMOUNT);
    await shows(card(page, 'Time deposits'), '*** miles');

    await page.reload();
    await logIn(phone);
    // The home screen goes on showing its balance: hiding covers the account screens.
    await shows(page.getByTestId('DashboardLiveBalance'), ANY_AMOUNT);
    await goToAccounts(page);
    await goToMainAccount(page);
    // These waits make sure that the rules and activities have loaded. Without them an empty page
    // would pass the check for amounts.
    await shows(card(page, 'Rules'), 'Japan trip');
    await shows(card(page, 'Recent activity'), 'Starling Music');
    assert.doesNotMatch(await pageText(page), ANY_AMOUNT);

    await button(page, 'Show balances').click();
    await shows(header(page), '186,420.50 HKD');
  },
);

journey(
  'money that arrives shows in place, on the screen in front and on the one behind',
  { customer: 'ben' },
  async (phone) => {
    const { page, practice } = phone;
    await goToAccounts(page);
    // Recording starts once the screen stands, so that only movement caused by the new money
    // counts.
    const jumps = await recordJumps(page);

    await practice.addFault({ kind: 'slow', operation: 'Accounts', ms: 800 });
    await practice.scenario('ben', 'top-up');
    await shows(total(page), '525,000.00 HKD');
    await shows(card(page, 'Main account'), '525,000.00 HKD');
    // The slowed answer leaves time for a placeholder to push things about, and nothing may have
    // moved.
    assert.deepEqual(await jumps(), []);

    await goToMainAccount(page);
    await shows(card(page, 'Recent activity').getByRole('listitem').first(), '+500,000.00 HKD');
    await practice.scenario('ben', 'low-balance');
    await shows(header(page), /balance.{0,3}50\.00\sHKD/);
    // The newest activity comes first: 525,000 less 524,950 leaves the 50 in the header.
    await shows(card(page, 'Recent activity').getByRole('listitem').first(), '-524,950.00 HKD');

    await button(page, 'Back').click();
    // The non-digit in front makes sure that 50.00 is the whole figure and not the end of a longer
    // one such as 524,950.00.
    await shows(total(page), /\D50\.00\sHKD/);
  },
);

journey('slow answers show skeletons, and nothing moves when they come', { customer: 'ada' }, async (phone) => {
  const { page, practice } = phone;
  // The delays differ, so the activities and the header fill in at separate moments, and neither
  // may shift the other.
  const delays = { MainAccountDetail: 1500, Activities: 1000 };
  for (const [operation, ms] of Object.entries(delays)) await practice.addFault({ kind: 'slow', operation, ms });

  await openFromDrawer(page, 'Accounts');
  await shows(total(page), ANY_AMOUNT);
  for (const name of ['Ramplet', 'Locked money', 'Investment account']) await shows(card(page, name), ANY_AMOUNT);
  await page.getByText('Exchange now').waitFor();
  const jumps = await recordJumps(page);

  await goToMainAccount(page);
  await card(page, 'Recent activity').getByTestId('LoadingAccountList').waitFor();
  // Heights are rounded to whole pixels, and a part that has no box counts as 0.
  const heights = () =>
    Promise.all(
      [header(page), card(page, 'Recent activity'), page.getByTestId('InterestCard')].map(async (part) =>
        Math.round((await part.boundingBox())?.height ?? 0),
      ),
    );
  // Has to be measured while the skeletons are still up, before the waits below.
  const whileLoading = await heights();
  await shows(header(page), '186,420.50 HKD');
  await shows(card(page, 'Recent activity'), 'Starling Music');
  assert.deepEqual(await heights(), whileLoading);
  assert.deepEqual(await jumps(), []);
});

/**
 * Starting logged out leaves time to install the route before the app sends its first requests
 * after login.
 */
const withoutLogin = { customer: 'ada', loggedIn: false } as const;
journey('"See all" opens its list, and no module waits for an advert', withoutLogin, async (phone) => {
  const { page } = phone;
  await page.route('**/graphql*', (route) => {
    // A request for the interest rates is neither answered nor passed on, so it hangs for good.
    // All others go their usual way.
    if (!route.request().postData()?.includes('query InterestRateTiers')) return route.fallback();
  });
  await logIn(phone);
  await button(card(page, 'Time deposits'), /^See all/).click();

  for (const name of ['Ramplet', 'Locked money', 'Investment account']) await shows(card(page, name), ANY_AMOUNT);
  // Once the end of the screen is there, the modules above it have taken their places and the
  // scroll position can be judged.
  await endOfAccounts(page).waitFor();
  await expect(card(page, 'Time deposits').getByRole('heading')).toBeInViewport();
  await expect(total(page)).not.toBeInViewport();
  // The exchange offer stays away while the rates hang, which is why this journey does not go
  // through goToAccounts.
  await expect(page.getByText('Exchange now')).toBeHidden();
  // Focus has moved into the page, so the keyboard does not start again from the top.
  assert.notEqual(await page.evaluate(() => document.activeElement?.tagName), 'BODY');
});

journey(
  'the rules wait for a short list of activities, and do not move up to it',
  { customer: 'ben' },
  async (phone) => {
    const { page, practice } = phone;
    await practice.addFault({ kind: 'slow', operation: 'Activities', ms: 1500 });
    await goToAccounts(page);
    await goToMainAccount(page);

    const top = async () => (await card(page, 'Rules').boundingBox())?.y;
    // Taken while the activities are still held back, to compare with the position after they
    // arrive.
    const atFirstSight = await top();
    const activities = card(page, 'Recent activity').getByRole('listitem');
    await activities.first().waitFor();
    // Guards the premise: with a long list the journey would prove nothing about a short one.
    assert.ok((await activities.count()) < 5);
    assert.equal(await top(), atFirstSight);
  },
);

journey('the main account gives its number, its interest and its menu', { customer: 'ada' }, async (phone) => {
  const { page } = phone;
  await goToAccounts(page);
  await goToMainAccount(page);

  // The text of a row is joined without spaces between its parts, hence HKD directly followed by
  // Pending.
  await shows(card(page, 'Recent activity').getByRole('listitem'), /Starling Music.*-88\.00\sHKDPending/);

  await button(page, 'Details').click();
  const number = button(page.getByRole('dialog', { name: 'Account details' }), /^Account number/);
  await number.click();
  const readCopied = () => page.evaluate(() => navigator.clipboard.readText());
  // Copying finishes some time after the click, so the clipboard is polled until it holds nine
  // digits.
  await expect.poll(readCopied).toMatch(/^\d{9}$/);
  await shows(number, await readCopied());
  await page.keyboard.press('Escape');

  await button(page, /Interest earned this month/).click();
  await page.getByText('500,000.01 to 2,000,000 HKD').waitFor();
  await button(page, 'See all my interest').click();
  await button(page, 'Rates by balance').click();
  await page.getByRole('heading', { name: 'Up to 1.25% p.a.' }).waitFor();
  // Two screens were opened one above the other, so it takes two steps back to reach the account.
  await button(page, 'Back').click();
  await button(page, 'Back').click();

  await button(page, /^More/).click();
  await button(page, '繁體中文').click();
  await shows(header(page), '可用結餘');
  // The date may carry invisible word joiners between its digits and characters, and the pattern
  // accepts it with or without them.
  await shows(card(page, '最近交易'), /\d+\u2060?月\u2060?\d+\u2060?日/);
});

journey('the rules say which cannot run, and lead to adding money', { customer: 'ada' }, async (phone) => {
  const { page, practice } = phone;
  await goToAccounts(page);
  await goToMainAccount(page);
  await shows(card(page, 'Rules'), 'Japan trip');

  // The account is at hand already, so this fault must never be met.
  await practice.addFault({ kind: 'drop', operation: 'AccountRules' });
  await button(page, 'Rules').click();
  const rules = card(page, 'Main account').getByRole('listitem');
  // A single row must hold the amount, the rhythm, both accounts and the warning. The s flag lets
  // the dots run across line breaks.
  await shows(rules, /1,000\.00\sHKD\s· Monthly.*Rainy day to Main account.*Not enough money/s);
  await shows(rules, /Lion Peak Bank.*Suspended/);
  assert.equal(await rules.count(), 4, 'a direct debit that is not confirmed yet is not listed');
  assert.equal(await rules.filter({ hasText: 'Not enough money' }).count(), 1);
  await shows(page.getByRole('status'), 'Rainy day was short of money');
  await practice.clearFaults();

  await practice.scenario('ada', 'low-balance');
  // The open screen follows the balance: a rule that could run before now carries the warning too.
  await shows(rules, /Main account to Japan trip.*Not enough money/s);

  const menu = page.getByRole('dialog');
  const addMoney = button(page.getByRole('status'), 'Add money');
  // Both ways of closing must remove the menu from the page, not just hide it, and leave the
  // button usable for the next round.
  for (const dismiss of [() => button(menu, 'Cancel').click(), () => page.keyboard.press('Escape')]) {
    await addMoney.click();
    await menu.waitFor();
    await dismiss();
    await menu.waitFor({ state: 'detached' });
  }
  for (const [source, control] of [
    ['From another bank', 'Link a bank account'],
    ['From another currency', 'Currency to buy: HKD'],
    ['Between my Kiv accounts', /^USD account/],
  ] as const) {
    await addMoney.click();
    await button(menu, source).click();
    await button(page, control).waitFor();
    await menu.waitFor({ state: 'detached' });
    // Going back must lead to the rules with the menu gone, so the menu may not return as a step
    // of its own in the history.
    await page.goBack();
    await rules.first().waitFor();
    assert.equal(await menu.count(), 0);
  }
});

journey(
  'a customer with nothing is invited to start, in Chinese',
  { customer: 'frankie', locale: 'zh-Hant', width: 320 },
  async (phone) => {
    const { page } = phone;
    await goToAccounts(page);
    await shows(card(page, '儲蓄目標'), '為儲蓄定下目標');
    await goToMainAccount(page);
    await shows(card(page, '自動指示'), '此戶口未有儲蓄指示');
    assert.equal(await page.getByText('未能執行').count(), 0);

    await button(page, '返回').click();
    await button(card(page, '定期存款'), '開立定期存款').last().click();
    await total(page).waitFor({ state: 'hidden' });
    // The expression is passed as a string and runs in the page, so TypeScript need not know the
    // global.
    assert.match(await page.evaluate('JSON.stringify(globalThis.kivOutbox)'), /account_hub_module/);
  },
);

journey(
  'over a broken connection each part says that it failed, and can be tried again',
  { customer: 'ada' },
  async (phone) => {
    const { page, practice } = phone;
    // The high count makes the app's own repeated requests fail as well, until the faults are
    // cleared.
    const drop = (operation: string) => practice.addFault({ kind: 'drop', operation, times: 99 });
    const failure = (name: string) => card(page, name).getByRole('alert');
    /** At the press of its button, if the app has not asked again before. */
    async function comesBack(place: Locator, text: string | RegExp, tryAgain = button(place, 'Try again')) {
      const answer = shows(place, text);
      // If the app has already asked again, the button may be gone and the click would wait in
      // vain, so whichever comes first ends the race. The answer is then awaited in either case.
      await Promise.race([answer, tryAgain.click()]);
      await answer;
    }

    // One failed operation may cost only its own card; the main account beside it still shows its
    // balance.
    await drop('InvestmentBalances');
    await goToAccounts(page);
    await failure('Investment account').waitFor();
    await shows(card(page, 'Main account'), '186,420.50 HKD');

    await drop('*');
    const refresh = page.getByRole('button', { name: 'Refresh' }).first();
    await refresh.click();
    await expect(refresh).toBeEnabled();
    // A failed refresh leaves the figures that were already loaded on the screen.
    await shows(card(page, 'Main account'), '186,420.50 HKD');

    // New money makes the loaded figures out of date, and with everything dropped the parts now
    // show their failures instead.
    await practice.scenario('ada', 'top-up');
    await page.getByText('We couldn’t load your total').waitFor();
    for (const name of ['Main account', 'Time deposits', 'Ramplet', 'Locked money']) await failure(name).waitFor();
    await button(card(page, 'Main account'), 'Try again').click();
    await failure('Main account').waitFor();

    await practice.clearFaults();
    // Several parts offer to try again; the first button on the page is the one used for the
    // total.
    await comesBack(total(page), ANY_AMOUNT, button(page, 'Try again').first());
    for (const name of ['Main account', 'Time deposits', 'Ramplet', 'Locked money', 'Investment account']) {
      await comesBack(card(page, name), ANY_AMOUNT);
    }

    await Promise.all(['MainAccountDetail', 'Activities', 'AccountRuleList'].map(drop));
    await button(page, 'Main account').click();
    // Without the account's details there is nothing to build the screen on, so one error takes
    // the place of all its cards.
    await page.getByTestId('FullscreenError').waitFor();
    await practice.clearFaults();
    // Clearing removes every fault, so these two are set again. That way the header recovers while
    // its two lists still fail.
    await Promise.all(['Activities', 'AccountRuleList'].map(drop));
    // The 186,420.50 from before plus the 500,000 that arrived.
    await comesBack(header(page), '686,420.50 HKD', button(page, 'Try again'));
    for (const name of ['Recent activity', 'Rules']) await failure(name).waitFor();

    await practice.clearFaults();
    for (const name of ['Recent activity', 'Rules']) await comesBack(card(page, name), ANY_AMOUNT);
  },
);

journey(
  'the keyboard’s focus stays clear of the tab bar, which names its page',
  { customer: 'ada' },
  async ({ page }) => {
    await expect(button(page, 'Home')).toHaveAttribute('aria-current', 'page');
    await expect(page.locator('button[aria-selected]')).toHaveCount(0);

    await goToAccounts(page);
    const bar = await button(page, 'Actions').boundingBox();
    for (let presses = 0; presses < 20; presses += 1) {
      // After each press the focused element must end above the tab bar, with four pixels to spare
      // for its edge: a bar that starts at 700 allows up to 704.
      await page.keyboard.press('Tab');
      const bottom = await page.evaluate(() => document.activeElement?.getBoundingClientRect().bottom ?? 0);
      assert.ok(bar && bottom <= bar.y + 4, `After ${presses} presses the focus ends at ${bottom}`);
    }
  },
);
