import assert from 'node:assert/strict';
import { expect, type Page } from '@playwright/test';
import { switchAccountLinkage } from '../../bank/cards/spendingAccount.ts';
import { CAST } from '../../bank/customer/cast.ts';
import { ANY_AMOUNT, written } from '../support/figures.ts';
import { leaveAndReturn } from '../support/foreground.ts';
import { recordJumps } from '../support/jumps.ts';
import { journey, type Phone } from '../support/phone.ts';
import { bindAs, logIn, passcodeField } from '../support/signIn.ts';
import { watchActivity } from '../support/watchActivity.ts';

const home = (page: Page) => page.getByTestId('DashboardReady');
const headline = (page: Page) => page.getByTestId('DashboardLiveBalance');
const section = (page: Page, name: string) => page.getByRole('region', { name });
const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });

const gate = () => Promise.withResolvers<void>();

async function logInAfterReload(phone: Phone) {
  await phone.page.reload();
  await logIn(phone);
}

async function logOut(page: Page) {
  await page.getByTestId('lbl_profile').click();
  await button(page, 'Log out').click();
  const confirmation = page.getByRole('dialog').getByRole('button', { name: 'Log out' });
  await confirmation.or(passcodeField(page)).waitFor();
  if (await confirmation.isVisible()) await confirmation.click();
  await passcodeField(page).waitFor();
}

/** Notes from now on every text that the page shows, be it for one frame. */
async function recordTexts(page: Page) {
  const seen = await page.evaluateHandle(() => {
    const texts = new Set<string>();
    const note = () => texts.add(document.body.textContent ?? '');
    new MutationObserver(note).observe(document.body, { subtree: true, childList: true, characterData: true });
    return texts;
  });
  return () => seen.evaluate((texts) => [...texts].join('\n'));
}

for (const name of ['ada', 'ben', 'carmen', 'frankie'] as const) {
  journey(`${name}'s home agrees with the ledger to the cent`, { customer: name }, async (phone) => {
    const { page } = phone;
    const ledger = await phone.practice.balances(name);

    await headline(page)
      .filter({ hasText: written(ledger.assetsInHkd) })
      .waitFor();
    await section(page, 'Accounts')
      .getByRole('button')
      .filter({ hasText: 'Main account' })
      .getByText(written(ledger.main.HKD))
      .waitFor();
    if (Number(ledger.main.USD)) await section(page, 'Accounts').getByText(written(ledger.main.USD, 'USD')).waitFor();

    await button(page, 'View breakdown').click();
    const groups = page.getByTestId('AccountListItem');
    await groups.first().waitFor();
    const cents = (await groups.allInnerTexts()).map((text) =>
      Number(/[\d,]+\.\d\d/.exec(text)?.[0].replace(/\D/g, '')),
    );
    assert.equal(
      cents.reduce((sum, part) => sum + part),
      Number(ledger.assetsInHkd.replace('.', '')),
    );
  });
}

journey('money that arrives shows without a reload, in place', { customer: 'ada' }, async (phone) => {
  const { page, practice } = phone;
  await page.getByTestId('TimeDepositPromotionBanner').waitFor();
  const mainRow = await section(page, 'Accounts')
    .getByRole('button', { name: /Main account/ })
    .elementHandle();
  const jumps = await recordJumps(page);

  await practice.addFault({ kind: 'slow', operation: 'Dashboard', ms: 800 });
  await practice.scenario('ada', 'top-up');
  const ledger = await practice.balances('ada');
  await headline(page)
    .filter({ hasText: written(ledger.assetsInHkd) })
    .waitFor();
  await section(page, 'Accounts').getByText(written(ledger.main.HKD)).waitFor();
  assert.ok(await mainRow?.evaluate((row) => row.isConnected), 'the row was replaced by a skeleton meanwhile');
  assert.deepEqual(await jumps(), []);

  await section(page, 'Savings goals').getByText('Opening').waitFor();
  await practice.scenario('ada', 'goals-settle');
  await section(page, 'Savings goals').getByText('Opening').waitFor({ state: 'detached' });
});

journey(
  'money whose event was missed shows when the socket, the app or the network is back',
  { customer: 'ben' },
  async (phone) => {
    const { page, context, bank, practice } = phone;
    const staleNote = page.getByText('These balances may be out of date.');

    async function expectCatchUp(comeBack: () => Promise<unknown>) {
      await practice.scenario('ben', 'top-up');
      // The event that is on its way is lost.
      bank.events.clear();
      await comeBack();
      const ledger = await practice.balances('ben');
      await headline(page)
        .filter({ hasText: written(ledger.assetsInHkd) })
        .waitFor();
      await section(page, 'Accounts').getByText(written(ledger.main.HKD)).waitFor();
      await staleNote.waitFor({ state: 'detached' });
    }

    await expectCatchUp(() => leaveAndReturn(page));
    await expectCatchUp(() => practice.dropSockets());
    await expectCatchUp(async () => {
      await context.setOffline(true);
      await staleNote.waitFor();
      // A refresh that fails meanwhile must not be the last one.
      const failure = page.waitForEvent('requestfailed');
      await leaveAndReturn(page);
      await failure;
      await context.setOffline(false);
    });
  },
);

journey(
  'one touch hides every amount, and a reload shows none even for a moment',
  { customer: 'ada' },
  async (phone) => {
    const { page } = phone;
    await button(page, 'View breakdown').click();
    // On the first of a month, the rent is paid at noon only.
    await page
      .getByText(/^(Rent|Transfers)$/)
      .first()
      .waitFor({ state: 'attached' });

    await button(page, 'Hide balances').click();
    await headline(page).filter({ hasText: '*** HKD' }).waitFor();
    await section(page, 'Also yours')
      .getByRole('button', { name: /Zuzuv Ovuv/ })
      .click();
    await page.getByRole('dialog').getByText('*** USD').waitFor();
    assert.doesNotMatch((await page.locator('#root').textContent()) ?? '', ANY_AMOUNT);

    await page.reload();
    const texts = await recordTexts(page);
    await logIn(phone);
    await home(page).waitFor();
    assert.doesNotMatch(await texts(), /186,420/);

    await button(page, 'Show balances').click();
    await page.getByText('186,420.50 HKD').waitFor();
  },
);

journey('slow answers show skeletons, are awaited together, and nothing jumps', { customer: 'ada' }, async (phone) => {
  const { page, bank } = phone;
  switchAccountLinkage(bank, CAST.ada.id, 'MAIN');
  await page.reload();

  const held: string[] = [];
  const gates = { Dashboard: gate(), LiveBalance: gate(), TimeDepositProducts: gate() };
  await page.route('**/graphql', async (route) => {
    const sent = Object.entries(gates).find(([name]) => route.request().postDataJSON().operationName === name);
    if (sent) held.push(sent[0]);
    await sent?.[1].promise;
    await route.continue();
  });

  await logIn(phone);
  await page.getByTestId('LoadingAccountList').waitFor();
  const jumps = await recordJumps(page);
  assert.deepEqual(held.toSorted(), ['Dashboard', 'LiveBalance']);

  gates.LiveBalance.resolve();
  await headline(page).waitFor();
  // After a while, the card waits for no accounts.
  await page.getByText('Available to spend').waitFor();
  await expect(page.getByText('N/A')).toHaveCount(0);
  gates.Dashboard.resolve();
  await section(page, 'Savings goals').waitFor();
  gates.TimeDepositProducts.resolve();
  await page.getByTestId('TimeDepositPromotionBanner').waitFor();

  assert.deepEqual(await jumps(), []);
  assert.deepEqual(held.toSorted(), Object.keys(gates), 'each query is sent once');
});

journey(
  'a failed load says so and can be tried again; a failed refresh keeps the last balances',
  { customer: 'ben' },
  async (phone) => {
    const { page, practice } = phone;
    const breakHome = async () => {
      for (const operation of ['Dashboard', 'LiveBalance'])
        await practice.addFault({ kind: 'drop', operation, times: 99 });
    };

    await practice.addFault({ kind: 'drop', operation: 'LiveBalance', times: 99 });
    await practice.addFault({ kind: 'slow', operation: 'Dashboard', ms: 800 });
    await page.reload();
    const texts = await recordTexts(page);
    await logIn(phone);
    await headline(page).waitFor();
    assert.doesNotMatch(await texts(), /isn’t available/, 'the accounts still bring the total');

    await breakHome();
    await logInAfterReload(phone);
    await section(page, 'Accounts').getByText('25,000.00 HKD').waitFor();
    await section(page, 'Also yours').getByText('We couldn’t load this').waitFor();
    await page.getByText('Your balance isn’t available right now').waitFor();

    await practice.addFault({ kind: 'drop', operation: 'Accounts', times: 99 });
    await logInAfterReload(phone);
    await page.getByText('We couldn’t load your accounts').waitFor();
    await practice.clearFaults();
    await breakHome();
    await button(page, 'Try again').click();
    await section(page, 'Accounts').getByText('25,000.00 HKD').waitFor();
    await practice.clearFaults();
    await button(page, 'Try again').click();
    await headline(page).filter({ hasText: '25,000.00' }).waitFor();

    await breakHome();
    await practice.scenario('ben', 'top-up');
    await page.getByText('These balances may be out of date.').waitFor();
    await headline(page).filter({ hasText: '25,000.00' }).waitFor();
    await section(page, 'Accounts').getByText('25,000.00 HKD').waitFor();
    await practice.clearFaults();
    await button(page, 'Try again').click();
    await headline(page).filter({ hasText: '525,000.00' }).waitFor();
    await page.getByText('These balances may be out of date.').waitFor({ state: 'detached' });
  },
);

journey('a pull that fails in part leaves the total that of the accounts', { customer: 'ben' }, async (phone) => {
  const { page, practice, bank } = phone;
  const settle = watchActivity(page);
  const refresh = () => button(page, 'Refresh').press('Enter');
  await settle();
  await practice.scenario('ben', 'top-up');
  // Nothing but the pull may bring the money.
  bank.events.clear();

  await practice.addFault({ kind: 'drop', operation: 'Dashboard', times: 99 });
  await refresh();
  await settle();
  await page.getByText('These balances may be out of date.').waitFor();
  assert.match(await headline(page).innerText(), /^25,000\.00/);

  await practice.clearFaults();
  await refresh();
  await headline(page).filter({ hasText: '525,000.00' }).waitFor();
  await section(page, 'Accounts').getByText('525,000.00 HKD').waitFor();
});

journey(
  'mandatory tasks stand before the home in their order, at every login of one run',
  { customer: 'ada' },
  async (phone) => {
    const { page, practice } = phone;
    await logOut(page);

    // Each scenario adds a task that outranks those before it.
    for (const [scenario, title] of [
      ['unverified-email', 'Verify your email address'],
      ['bad-email', 'Update your email address'],
      ['bad-phone', 'Verify your mobile number'],
      ['no-phone', 'Add your mobile number'],
      ['retake', 'We need to check your identity again'],
      ['dormant', 'Your account needs reactivating'],
    ] as const) {
      await practice.scenario('ada', scenario);
      const texts = await recordTexts(page);
      await logIn(phone);
      await page.getByRole('heading', { name: title }).waitFor();
      assert.equal(await page.getByRole('navigation').count(), 0, 'the tab bar shows');
      await button(page, 'Log out').click();
      await passcodeField(page).waitFor();
      assert.doesNotMatch(await texts(), /Total assets|Main account/);
    }
  },
);

journey(
  'a task that is no longer pending is gone at the next login',
  { customer: 'ada', prepare: ({ practice }) => practice.scenario('ada', 'bad-email') },
  async (phone) => {
    const { page, bank } = phone;
    await page.getByRole('heading', { name: 'Update your email address' }).waitFor();
    await button(page, 'Log out').click();

    for (const customer of Object.values(bank.state.customers)) customer.emailInvalid = false;
    await logIn(phone);
    await home(page).waitFor();
    await page.getByRole('navigation').waitFor();
  },
);

journey(
  'a dormant customer learns that reactivating has failed, and gets in at the next try',
  {
    customer: 'ada',
    prepare: ({ practice }) => practice.scenario('ada', 'dormant-with-phone'),
    expectedErrors: /ConfirmPersonalDetails|ERR_UNKNOWN/,
  },
  async ({ page, practice }) => {
    await button(page, 'Check my details').click();
    await practice.addFault({ kind: 'code', operation: 'ConfirmPersonalDetails', code: 'ERR_UNKNOWN' });
    await button(page, 'Confirm and reactivate').click();
    await page.getByRole('dialog', { name: 'Something went wrong' }).getByRole('button').first().click();
    await button(page, 'Confirm and reactivate').click();
    await home(page).waitFor();
  },
);

journey(
  'a second customer on the same phone sees nothing of the first',
  { customer: 'ada', expectedErrors: /ERR_IAM_101/ },
  async (phone) => {
    const { page, practice } = phone;
    await button(page, 'Hide balances').click();
    await headline(page).filter({ hasText: '***' }).waitFor();

    // An answer for Ada is still on its way when her phone is unbound.
    await practice.addFault({ kind: 'slow', operation: 'Dashboard', customer: 'ada', ms: 4000 });
    const refresh = page.waitForRequest((request) => request.postData()?.includes('"Dashboard"') ?? false);
    await practice.scenario('ada', 'top-up');
    await refresh;
    await practice.scenario('ada', 'unbind');
    await page.getByRole('dialog').getByRole('button').click();

    const texts = await recordTexts(page);
    await bindAs(phone, 'ben');
    await headline(page).filter({ hasText: '25,000.00 HKD' }).waitFor();
    assert.doesNotMatch(await texts(), /Ada|Japan trip|86,420|12,300|\*\*\*/);
  },
);
