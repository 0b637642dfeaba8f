/*
 * Follows a credit account from repayments and repayment rules to its closure, mostly while
 * answers from the bank go missing. A lost fault lets the request take effect but withholds the
 * answer, so the journeys compare balances or counts before and after to prove that money moved
 * once. Where the clock option is set, waiting is done by moving the page's time on. One journey
 * stands apart and measures the layout: it holds back a single request and checks that the button
 * to repay stays in place.
 */
import assert from 'node:assert/strict';
import { expect, type Page } from '@playwright/test';
import { button, pick, press, see } from '../support/controls.ts';
import { journey, type Phone } from '../support/phone.ts';

/**
 * The balance comes from practice as text and is turned into a number, so that the checks can add
 * to it and subtract from it.
 */
const mainBalance = async ({ practice }: Phone, name: 'ada' | 'grace') =>
  Number((await practice.balances(name)).main.HKD);
const amountField = (page: Page) => page.getByRole('textbox', { name: /Amount to repay/ });

/**
 * Stops at Confirm without waiting for an outcome, because the callers expect different ones: a
 * notice, a refusal or a success. It has to start where Another amount can be chosen.
 */
async function repay(page: Page, amount: string) {
  await press(page, /^Another amount/);
  await amountField(page).fill(amount);
  await button(page, 'Repay now').click();
  await button(page, 'Confirm').click();
}

journey(
  'a repayment is made once over a lost answer, and ends the overdue state',
  { customer: 'ada', prepare: ({ practice }) => practice.scenario('ada', 'dpd-14') },
  async (phone) => {
    const { page, practice } = phone;
    const before = await mainBalance(phone, 'ada');
    await see(page, 'Your repayment is overdue');
    await phone.open('CreditAccountHomeV2');
    await see(page, /Repay the overdue 120.00\sHKD/);
    await button(page, 'Hide amounts').click();
    await see(page, 'Repay the overdue ***');
    await button(page, 'Show amounts').click();
    await button(page, 'Repay').click();

    await repay(page, '5555');
    await button(page, /^(OK|Got it)$/).click();
    // One cent more than the account holds: the page must name the shortfall as 0.01 and keep the
    // button disabled.
    await amountField(page).fill(String(before + 0.01));
    await see(page, /You’re 0.01\sHKD short/);
    await expect(button(page, 'Repay now')).toBeDisabled();

    await amountField(page).fill('1000.5');
    await expect(page.getByText(/you pay no interest/)).toHaveCount(0);
    await practice.addFault({ kind: 'lost', operation: 'AddRecurringRepayment' });
    await button(page, 'Repay now').click();
    // Two things could pay twice here, the double click and a repeat after the lost answer. The
    // balance must fall by 1,000.50, not 2,001, which also shows that the 5,555 tried before took
    // nothing.
    await button(page, 'Confirm').dblclick();
    await see(page, 'Repayment made');
    assert.equal(await mainBalance(phone, 'ada'), before - 1000.5);
    await button(page, 'View details').click();
    await see(page, 'Credit repayment');
    await button(page, /^(Back|Close)$/).click();
    await button(page, 'Done').click();
    await see(page, /^9,999.50\sHKD$/);

    // This payment fails, so the balance has to stay where the first repayment left it.
    await repay(page, '1111');
    await see(page, 'We couldn’t complete this payment');
    assert.equal(await mainBalance(phone, 'ada'), before - 1000.5);
    await button(page, /^(OK|Got it)$/).click();
    await button(page, 'Back').click();
    await button(page, 'Back').click();
    await see(page, /^10,999.50\sHKD$/);
    await expect(page.getByText('Kiv Credit is on hold')).toHaveCount(0);
  },
);

journey(
  'a repayment whose answer was lost is found again, whichever account was chosen for the second',
  {
    customer: 'ada',
    prepare: ({ practice }) => practice.scenario('ada', 'dpd-14'),
    expectedErrors: /Failed to|[Nn]etwork/,
  },
  async (phone) => {
    const { page, practice } = phone;
    await practice.addFault({ kind: 'lost', operation: 'AddRecurringRepayment' });
    // The question whether the repayment went through is dropped as well, up to 1,000 times, so
    // asking again does not help and the customer can merely check later. clearFaults ends this
    // before the second attempt.
    await practice.addFault({ kind: 'drop', operation: 'RepaymentOfRequest', times: 1000 });
    await phone.open('CreditAccountHomeV2');
    await button(page, 'Repay').click();
    await repay(page, '300');
    await button(page, 'Check later').click();

    await practice.clearFaults();
    await press(page, /^Another amount/);
    await press(page, /Main account/);
    // The second attempt has the same amount but another account. The details must still name the
    // main account, which shows that the first repayment was found and no new one was made from
    // Rainy day.
    await pick(page, /Rainy day/);
    await amountField(page).fill('300');
    await button(page, 'Repay now').click();
    await button(page, 'Confirm').click();
    await button(page, 'See the details').click();
    await see(page, 'Repayment made');
    await see(page, 'Main account');
  },
);

journey(
  'a rule is added, never twice, then changed and deleted',
  { customer: 'ada', expectedErrors: /(Delete|Update)RecurringRepayment|NETWORK/i },
  async (phone) => {
    const { page, practice } = phone;
    await phone.open('CreditRules');
    await button(page, 'Add a repayment rule').click();
    await press(page, /^Amount/);
    // A rule for the minimum payment exists already, so choosing it again must block Review. The
    // rule for 750 then makes two of seven, and deleting it at the end brings the count back to
    // one.
    await pick(page, /^Minimum payment/);
    await see(page, 'You already have this repayment rule.');
    await expect(button(page, 'Review')).toBeDisabled();

    await press(page, /^Amount/);
    await pick(page, /^Another amount/);
    await amountField(page).fill('750');
    await see(page, /^Repay 11,000.00\sHKD by .*, and you pay no interest\. Otherwise it runs on all that you owe/);
    await button(page, 'Review').click();
    await button(page, 'Confirm').click();
    await see(page, 'Repayment scheduled');
    await button(page, 'Done').click();
    await see(page, /Rules in use: 2 of 7/);

    await press(page, /^750.00/);
    await expect(amountField(page)).toHaveValue(/^750/);
    await amountField(page).fill('800');
    await button(page, 'Save changes').click();
    // Laid between Save changes and Confirm, to meet the request that Confirm sends. The answer is
    // lost, yet the list must show 800.00 afterwards.
    await practice.addFault({ kind: 'lost', operation: 'UpdateRecurringRepayment' });
    await button(page, 'Confirm').click();
    await button(page, 'Done').click();
    await press(page, /^800.00/);
    await button(page, 'Delete rule').click();
    await practice.addFault({ kind: 'lost', operation: 'DeleteRecurringRepayment' });
    await button(page, 'Delete').click();
    await button(page, 'Done').click();
    await see(page, /Rules in use: 1 of 7/);
  },
);

journey(
  'an overpaid line is emptied and closed',
  { customer: 'grace', prepare: ({ practice }) => practice.scenario('grace', 'credit-overpaid') },
  async (phone) => {
    const { page, practice } = phone;
    const before = await mainBalance(phone, 'grace');
    await phone.open('CreditAccountDetails');
    await button(page, 'Close Kiv Credit').click();
    await button(page, 'Yes, continue').click();
    await see(page, 'We can’t close it just yet');
    await press(page, /^Move out 500.00/);
    await see(page, /^Move 500.00/);
    // Going back before the transfer must move nothing: the offer to move out 500.00 is still
    // there, and the balance later rises by 500 once.
    await page.goBack();
    await press(page, /^Move out 500.00/);
    await practice.addFault({ kind: 'lost', operation: 'TransferPositiveBalance' });
    await button(page, 'Next').click();
    await see(page, 'Before you go');
    assert.equal(await mainBalance(phone, 'grace'), before + 500);

    await button(page, 'Next').click();
    await see(page, 'Everything is settled');
    // Stopping here leaves the account open. On the second try the 500.00 is gone, so the way
    // leads past the notice that it can’t be closed yet.
    await button(page, 'Keep it open').click();
    await button(page, 'Close Kiv Credit').click();
    await button(page, 'Yes, continue').click();
    await button(page, 'Next').click();
    await see(page, 'Everything is settled');
    await button(page, 'Next').click();
    await button(page, 'I understand').click();
    await button(page, 'Close Kiv Credit').click();
    await practice.addFault({ kind: 'lost', operation: 'CloseCreditAccount' });
    await button(page, 'Yes, close it').click();
    await see(page, 'Kiv Credit is closed');
    await button(page, 'Done').click();
    // A message about an earlier repayment may still lead to the last two.
    for (const [route, title] of [
      ['CreditAccountHomeV2', 'Kiv Credit'],
      ['CreditRepaymentHome', 'Repayments'],
      ['CreditRules', 'Repayment rules'],
    ] as const) {
      await phone.open(route);
      // Given a list, toHaveText wants exactly these headings in this order, so a further heading
      // on the page would fail.
      await expect(page.getByRole('heading')).toHaveText([title, 'Your Kiv Credit is closed']);
    }
  },
);

journey(
  'a closure that takes its time lets the customer go, and the account says so',
  { customer: 'grace', clock: true, prepare: ({ practice }) => practice.scenario('grace', 'credit-slow-closure') },
  async (phone) => {
    const { page } = phone;
    await phone.open('CreditAccountDetails');
    await button(page, 'Close Kiv Credit').click();
    await button(page, 'Yes, continue').click();
    await button(page, 'Next').click();
    await see(page, 'Everything is settled');
    for (const name of ['Next', 'I understand', 'Close Kiv Credit', 'Yes, close it']) await button(page, name).click();
    // Done is awaited but not pressed. After 15 seconds the page must give way to the account
    // details by itself, with the button to close already gone; 45 seconds later the closure is
    // complete.
    await button(page, 'Done').waitFor();
    await phone.passTime(15_000);
    await see(page, 'Account details');
    await expect(button(page, 'Close Kiv Credit')).toHaveCount(0);
    await phone.passTime(45_000);
    await see(page, 'Your Kiv Credit is closed');
  },
);

journey(
  'a notice that comes long after the page leaves the button to repay where it is',
  { customer: 'daniel', clock: true },
  async (phone) => {
    const { page } = phone;
    const answer = Promise.withResolvers<void>();
    // The route is set before the page opens, so that the first request for RecurringRepayments is
    // caught. It waits until answer is resolved, while other requests pass at once.
    await page.route('**/graphql', async (route) => {
      if (route.request().postDataJSON().operationName === 'RecurringRepayments') await answer.promise;
      await route.continue();
    });
    await phone.open('CreditAccountHomeV2');
    await page.getByTestId('CreditBalances').waitFor();
    await phone.passTimeUntil(button(page, 'Repay'));
    const place = await button(page, 'Repay').boundingBox();

    answer.resolve();
    // The notice has to be on the page before the button is measured again, or the comparison
    // would hold without proving anything.
    await see(page, /We couldn’t repay/);
    assert.deepEqual(await button(page, 'Repay').boundingBox(), place);
  },
);
