/*
 * Opens time deposits through the form, the review and the success page, and compares what the
 * customer was promised with what the bank booked. Journeys usually begin with arrive, which notes
 * the deposits that exist already, then fill in the form, confirm and look at the outcome on the
 * page, in the bank and on the home page. Certain amounts make the bank refuse or delay an order,
 * while faults make requests or answers disappear. Whatever goes wrong, an order may open at most
 * one deposit and the balance must agree with it.
 */
import assert from 'node:assert/strict';
import { expect, type Page } from '@playwright/test';
import type { Decimal } from 'decimal.js';
import { CAST, type CastName } from '../../bank/customer/cast.ts';
import { timeDepositsOf } from '../../bank/deposits/timeDeposits.ts';
import type { Currency } from '../../bank/fx/rates.ts';
import { linkZephyr } from '../../bank/rewards/partnerMemberships/zephyr.ts';
import { button, pick, see } from '../support/controls.ts';
import { leaveAndReturn } from '../support/foreground.ts';
import { journey, type Phone } from '../support/phone.ts';
import { logIn } from '../support/signIn.ts';

/**
 * The texts by which the journeys tell the outcomes apart: opened, refused, received but
 * undecided, and no answer at all.
 */
const OPENED = 'Your deposit is open';
const REFUSED = 'That didn’t go through';
const PROCESSING = 'We’re processing your deposit';
const UNANSWERED = 'We haven’t heard back yet';

/**
 * Writes an amount as the page does: '2500.55' in USD becomes '2,500.55 USD', and a whole number
 * gets two decimals.
 */
const written = (amount: Decimal.Value, currency = 'HKD') =>
  `${Number(amount).toLocaleString('en-US', { minimumFractionDigits: 2 })} ${currency}`;

const amountField = (page: Page) => page.getByRole('textbox', { name: 'Deposit amount' });
/**
 * The texts must occur in the row in the order given, with anything between them. A space becomes
 * \s, which also matches a non-breaking one. The texts are used as a pattern without escaping, so
 * the dot in '10,000.00' matches any character.
 */
const homeRow = (page: Page, section: string, ...texts: string[]) =>
  page
    .getByRole('region', { name: section })
    .getByRole('button', { name: new RegExp(texts.join('.*').replaceAll(' ', '\\s')) });

/** The bank's own view of what the customer does from now on. */
function arrive(phone: Phone, name: CastName) {
  const { practice } = phone;
  const held = () => timeDepositsOf(phone.bank, CAST[name].id);
  // Counted once on arrival, while held() reads the bank anew at each call. newDeposits() cuts off
  // that many from the front, and so relies on the bank adding new deposits at the end.
  const seeded = held().length;
  return {
    page: phone.page,
    practice,
    newDeposits: () => held().slice(seeded),
    balance: async (currency: Currency = 'HKD') => (await practice.balances(name)).main[currency],
  };
}

/**
 * Starts from the home page, so a journey that opens several deposits has to return there before
 * each call. The pattern accepts whichever currency the offer names.
 */
async function fillIn(page: Page, amount: string, currency = 'HKD') {
  await page.getByRole('button', { name: /on [A-Z]{3} time deposits/ }).click();
  await page.getByRole('tab', { name: currency }).click();
  await amountField(page).fill(amount);
}

async function confirm(page: Page) {
  await button(page, 'Review').click();
  await button(page, 'Open deposit').click();
}

/** The rows of the review or the success page, from the term to what happens at maturity. */
async function readSummary(page: Page) {
  // The label of the last row is the anchor, and three levels up is the element that holds all the
  // rows. A change in the nesting of the markup has to be followed here.
  const lastRow = page.getByText('At maturity', { exact: true }).filter({ visible: true });
  const text = await lastRow.locator('../../..').innerText();
  // Drops whatever stands before the term and turns each run of white space into one space, so
  // that the review and the success page can be compared as text.
  return text.slice(text.indexOf('Term')).replace(/\s+/g, ' ');
}

type Case = {
  amount: string;
  currency: Currency;
  term: RegExp;
  /**
   * A fraction and not a percentage: '0.031' is 3.1% a year.
   */
  rate: string;
  /**
   * What remains in the main account, in the currency of the deposit, after this case and those
   * before it.
   */
  left: string;
  /**
   * May be true or absent, never false; absent means that the switch is left alone.
   */
  renews?: true;
  miles?: number;
};

journey('deposits in HKD, in USD and for miles earn what the review promised', { customer: 'ada' }, async (phone) => {
  const { page, newDeposits, balance } = arrive(phone, 'ada');
  // The cases run one after another for the same customer, so their order matters. In HKD,
  // 186,420.50 less 12,345.67 leaves 174,074.83, and less 20,016.66 leaves 154,058.17. In USD,
  // 12,300.00 less 2,500.55 leaves 9,799.45.
  const cases: Case[] = [
    { amount: '12345.67', currency: 'HKD', term: /^6-month/, rate: '0.031', left: '174074.83', renews: true },
    { amount: '2500.55', currency: 'USD', term: /^12-month/, rate: '0.033', left: '9799.45' },
    // One month pays no miles, so the choice of miles moves on to three.
    { amount: '20016.66', currency: 'HKD', term: /^1-month/, rate: '0', left: '154058.17', miles: 1200 },
  ];

  for (const [count, { amount, currency, term, rate, left, renews, miles }] of cases.entries()) {
    await fillIn(page, amount, currency);
    await pick(page, term);
    if (miles) await pick(page, /^Zephyr miles/);
    if (renews) await page.getByRole('switch', { name: 'Renew automatically' }).click();
    await button(page, 'Review').click();
    // Read before the order is sent, then compared word for word with the success page.
    const promised = await readSummary(page);
    await button(page, 'Open deposit').click();
    await see(page, OPENED);

    // Each round adds one deposit, so the index of the case is also the index of its deposit.
    const deposit = newDeposits()[count];
    assert.ok(deposit);
    assert.partialDeepStrictEqual(deposit, {
      status: 'OPENED',
      currencyCode: currency,
      principalAmount: amount,
      interestRate: rate,
      zephyrReward: miles ?? null,
      renewalStrategy: renews ? 'RENEW_PRINCIPAL_WITH_INTERESTS' : 'NO_RENEWAL',
    });
    // The bank's own interest must stand in the review. With miles there is no interest, and the
    // miles are looked for instead.
    assert.ok(promised.includes(miles ? 'miles 1,200' : written(deposit.interestAmount, currency)), promised);
    assert.equal(await readSummary(page), promised);
    assert.equal(await balance(currency), left);

    await page.goBack();
    await homeRow(page, 'Accounts', written(left, currency)).waitFor();
    await homeRow(page, 'Time deposits', written(amount, currency)).waitFor();
  }

  await homeRow(page, 'Time deposits', written('2500.55', 'USD')).click();
  await button(page, 'Open another deposit').click();
  // The new form takes over the currency of the deposit from which it was opened.
  await expect(page.getByRole('tab', { name: 'USD' })).toHaveAttribute('aria-selected', 'true');
});

journey(
  'terms that change during the review are shown, and booked only when confirmed anew',
  { customer: 'ben' },
  async (phone) => {
    const { page, practice, newDeposits } = arrive(phone, 'ben');
    await fillIn(page, '10000');
    await button(page, 'Review').click();
    assert.match(await readSummary(page), /3\.00%/);

    // The customer's rate rises from 3.00% to 3.10% while the review with the old one is open.
    await practice.scenario('ben', 'kivplus-trial');
    await button(page, 'Open deposit').click();
    await see(page, 'The terms have changed');
    await button(page, 'OK').click();
    await see(page, 'Was 3.00% p.a.');
    assert.match(await readSummary(page), /3\.10%/);
    // The first press must not have booked anything, neither at the old rate nor at the new one.
    assert.deepEqual(newDeposits(), []);

    await button(page, 'Open deposit').click();
    await see(page, OPENED);
    assert.deepEqual(
      newDeposits().map(({ interestRate }) => interestRate),
      ['0.031'],
    );
  },
);

// Only the bank's clock is moved before the form is used, so the phone lags 40 days behind. The
// order must go through without a second try and keep the terms of the review.
journey(
  'a bank whose clock is weeks ahead of the phone’s opens a deposit at the first go',
  { customer: 'ben', prepare: ({ practice }) => practice.advanceClock({ days: 40 }) },
  async ({ page }) => {
    await fillIn(page, '10000');
    await button(page, 'Review').click();
    const promised = await readSummary(page);
    await button(page, 'Open deposit').click();
    await see(page, OPENED);
    assert.equal(await readSummary(page), promised);
  },
);

journey('what was entered outlasts a refresh that fails', { customer: 'ben' }, async (phone) => {
  const { page, practice } = arrive(phone, 'ben');
  await fillIn(page, '4321');
  // With this many failures the refresh cannot succeed by repeating the request, and the error
  // covers the form until the faults are cleared.
  await practice.addFault({ kind: 'drop', operation: 'Accounts', times: 99 });
  await leaveAndReturn(page);
  await page.getByTestId('FullscreenError').waitFor();

  await practice.clearFaults();
  await leaveAndReturn(page);
  // Compared as numbers, so '4321' and '4321.00' count as the same entry.
  assert.equal(Number(await amountField(page).inputValue()), 4321);
});

journey('a savings goal can fund a deposit', { customer: 'ada' }, async (phone) => {
  const { page, balance } = arrive(phone, 'ada');
  // One cent more than the goal holds. The main account could pay it, so the message appears only
  // after the goal is chosen.
  await fillIn(page, '18500.01');
  await page.getByRole('button', { name: /^From Main account/ }).click();
  await pick(page, /^Japan trip/);
  await see(page, 'That’s more than the 18,500.00 HKD available');

  // A goal holds Hong Kong dollars only.
  await button(page, /Compare all rates/).click();
  await page.getByRole('tab', { name: 'USD' }).click();
  await button(page, 'Exchange').click();
  await see(page, /USD account.*12,300.00.USD/);
  // Takes the last of the buttons with this name, as the screens beneath may have one as well.
  await button(page, 'Close').last().click();
  await button(page, 'Back').click();

  await amountField(page).fill('8500');
  await confirm(page);
  await button(page, 'Done').click();

  await homeRow(page, 'Savings goals', 'Japan trip', '10,000.00').waitFor();
  // The main account is untouched, so the 8,500 came out of the goal, which went from 18,500.00 to
  // 10,000.00.
  assert.equal(await balance(), '186420.50');
});

journey(
  'whoever lacks the currency buys it on the way, at the price for a deposit',
  { customer: 'ben' },
  async (phone) => {
    const { page, newDeposits } = arrive(phone, 'ben');
    await fillIn(page, '1500', 'USD');
    await button(page, 'Exchange').click();
    await page.getByRole('textbox', { name: /^You buy/ }).fill('1500');
    // The deposit form beneath has a Review button too; the last one belongs to the exchange.
    await button(page, 'Review').last().click();
    await button(page, 'Confirm').click();
    await see(page, 'Money exchanged');
    await button(page, 'Done').click();
    // The order carries the mark of the price for a deposit, which a plain exchange of the same
    // amount would not show on the page.
    assert.ok(phone.bank.state.fxOrders.at(-1)?.depositPricedAt);

    // The form is not filled in again: it still holds the 1,500 USD from before the exchange.
    await confirm(page);
    await see(page, OPENED);
    assert.deepEqual(
      newDeposits().map(({ principalAmount, currencyCode }) => [principalAmount, currencyCode]),
      [['1500', 'USD']],
    );
  },
);

journey(
  'the amount lies between the minimum and the balance, and the rates can be compared',
  { customer: 'ben' },
  async (phone) => {
    const { page, balance } = arrive(phone, 'ben');
    // One cent below the minimum, and further down one cent above the balance.
    await fillIn(page, '999.99');
    await amountField(page).blur();
    await see(page, 'Enter at least 1,000.00 HKD');
    // isDisabled looks once without waiting, so the message has to be seen first.
    assert.ok(await button(page, 'Review').isDisabled());

    await amountField(page).fill('25000.01');
    await see(page, 'That’s more than the 25,000.00 HKD available');
    assert.ok(await button(page, 'Review').isDisabled());

    // The whole balance is allowed, which leaves 0.00 at the end.
    await amountField(page).fill('25000');
    await button(page, /Compare all rates/).click();
    await see(page, 'Your new funds 25,000.00 HKD');
    await button(page, 'Add money').waitFor();
    await page.getByRole('tab', { name: 'USD' }).click();
    // New funds are counted for each currency: the 25,000.00 HKD do not count towards USD.
    await see(page, 'Your new funds 0.00 USD');
    await see(page, '4.30%');
    await button(page, 'Exchange').waitFor();
    await button(page, 'Back').click();

    await confirm(page);
    await button(page, 'Done').click();
    await homeRow(page, 'Time deposits', '3-month', '3.00%', '25,000.00').waitFor();
    assert.equal(await balance(), '0.00');
  },
);

journey('a deposit larger than the new funds says what these would earn alone', { customer: 'ada' }, async (phone) => {
  const { page } = phone;
  await phone.open('TimeDepositOpening');
  await page.getByRole('tab', { name: 'HKD' }).click();
  await amountField(page).fill('180000');
  await see(page, /^Your new funds alone, [\d,.]+\sHKD, earn 3.00% p.a.$/);
  // Once the amount no longer exceeds the new funds, the hint gives way to the plain minimum.
  await amountField(page).fill('100000');
  await see(page, 'Minimum 1,000.00 HKD');
});

journey(
  'on a small screen with a small balance, the form opens calm and says why it cannot go on',
  { customer: 'ben', width: 320, height: 568, prepare: ({ practice }) => practice.scenario('ben', 'low-balance') },
  async ({ page }) => {
    await page.getByRole('button', { name: /on [A-Z]{3} time deposits/ }).click();
    await see(page, 'Minimum 1,000.00 HKD');
    // The empty field shows the minimum as a hint; a complaint about the balance comes only after
    // something is typed.
    await expect(amountField(page)).toHaveValue('');

    // Typed key by key, as a customer would, so that the field can turn the decimal comma into a
    // point on the way.
    await amountField(page).pressSequentially('1000,50');
    await expect(amountField(page)).toHaveValue('1000.50');
    await expect(page.getByText('This account holds only 50.00 HKD').first()).toBeInViewport();

    await page.getByRole('radio', { name: /^12-month/ }).press('Space');
    await expect(page.getByRole('radio', { name: /^12-month/ })).toBeChecked();
    await see(page, 'The best rate is for 400,000.00 HKD or more, all of it new funds');
  },
);

journey('an eleventh deposit is not offered for review', { customer: 'carmen' }, async (phone) => {
  // She comes with ten deposits already, and newDeposits() leaves these out.
  const { page, newDeposits } = arrive(phone, 'carmen');
  await phone.open('TimeDepositOpening');
  await see(page, 'You can hold up to 10 time deposits');
  await button(page, 'OK').click();
  await see(page, 'You already hold 10 deposits');

  await page.getByRole('tab', { name: 'HKD' }).click();
  await amountField(page).fill('10000');
  // The button can still be pressed, but it brings up the same notice instead of the review, and
  // the form stays.
  await button(page, 'Review').click();
  await button(page, 'OK').click();

  await amountField(page).waitFor();
  assert.deepEqual(newDeposits(), []);
});

journey(
  'a refusal, at once or later, leads back to the form and moves no money',
  { customer: 'ben' },
  async (phone) => {
    const { page, newDeposits, balance } = arrive(phone, 'ben');
    await fillIn(page, '1000');

    // Each amount makes the bank refuse in its own way. The form comes back with the amount kept
    // and the full balance available, so the next round needs no new start.
    for (const amount of ['5555', '6666', '1111']) {
      await amountField(page).fill(amount);
      await confirm(page);
      await see(page, REFUSED);
      await button(page, 'Got it').click();
      assert.equal(Number(await amountField(page).inputValue()), Number(amount));
      await see(page, '25,000.00 HKD available');
    }

    assert.equal(await balance(), '25000.00');
    // Of the three refusals just one leaves a record in the bank, with the status REJECTED.
    assert.deepEqual(
      newDeposits().map(({ status }) => status),
      ['REJECTED'],
    );
  },
);

journey(
  'an answer that is late, or later than its event, still ends in the truth',
  { customer: 'ben', clock: true },
  async (phone) => {
    const { page, practice, newDeposits, balance } = arrive(phone, 'ben');

    for (const amount of ['2222', '7777']) {
      await fillIn(page, amount);
      await confirm(page);
      await see(page, OPENED);
      await button(page, 'Done').click();
    }

    await fillIn(page, '3333');
    await confirm(page);
    await phone.passTimeUntil(page.getByText(PROCESSING));
    // The focus moves to the new heading, so a screen reader announces the change; the same is
    // asked for when the deposit opens.
    await expect(page.getByRole('heading', { name: PROCESSING })).toBeFocused();
    // The bank decides on this order by its own clock, so the outcome comes only when that is
    // moved on.
    await practice.advanceClock({ seconds: 30 });
    await see(page, OPENED);
    await expect(page.getByRole('heading', { name: OPENED })).toBeFocused();
    await button(page, 'Done').click();

    assert.deepEqual(
      newDeposits().map(({ principalAmount }) => principalAmount),
      ['2222', '7777', '3333'],
    );
    // 25,000 less 2,222, 7,777 and 3,333 leaves 11,668, so each order was paid once.
    assert.equal(await balance(), '11668.00');
    await homeRow(page, 'Accounts', '11,668.00').waitFor();
  },
);

journey(
  'whoever leaves while a deposit is being processed finds the outcome at home',
  { customer: 'ben', clock: true },
  async (phone) => {
    const { page, practice } = arrive(phone, 'ben');
    await fillIn(page, '4444');
    await confirm(page);
    await phone.passTimeUntil(page.getByText(PROCESSING));
    await page.goBack();

    // The row exists before the bank has decided. After 20 seconds the same row must show the days
    // left, without the customer opening anything.
    await homeRow(page, 'Time deposits', '4,444.00', 'Opening').waitFor();
    await practice.advanceClock({ seconds: 20 });
    await homeRow(page, 'Time deposits', 'days left', '4,444.00').waitFor();
  },
);

journey('over a broken connection, every order opens exactly one deposit', { customer: 'ben' }, async (phone) => {
  const { page, practice, newDeposits, balance } = arrive(phone, 'ben');

  // The count is the total of new deposits so far, so a double booking in an earlier round would
  // show as well.
  async function expectOpened(count: number) {
    await see(page, OPENED);
    await button(page, 'Done').click();
    assert.equal(newDeposits().length, count);
  }

  // The answer is lost, and the app finds out by itself.
  await fillIn(page, '1000');
  await practice.addFault({ kind: 'lost', operation: 'OpenTimeDeposit' });
  await confirm(page);
  await expectOpened(1);

  // The request never arrives, or it does and nothing at all comes back: the same retry is safe for both.
  await practice.addFault({ kind: 'drop', operation: 'TimeDepositOfRequest', times: 1000 });
  for (const [count, kind] of (['drop', 'lost', 'empty'] as const).entries()) {
    await fillIn(page, '1000');
    await practice.addFault({ kind, operation: 'OpenTimeDeposit' });
    await confirm(page);
    await see(page, UNANSWERED);
    // The retry must count as the same order. After 'drop' the bank has not seen it yet, but after
    // a lost answer the deposit already exists and must not be opened again.
    await button(page, 'Try again').click();
    // One deposit is there before the loop, so the round with index 0 has to end with two.
    await expectOpened(count + 2);
  }

  // Four deposits of 1,000 out of 25,000.
  assert.equal(await balance(), '21000.00');
  await homeRow(page, 'Accounts', '21,000.00').waitFor();
});

journey(
  'whoever starts over with another reward is shown the deposit whose answer was lost',
  { customer: 'ben' },
  async (phone) => {
    const { page, practice, newDeposits } = arrive(phone, 'ben');
    // Linked in the bank beforehand, so that the miles can be picked in the form.
    linkZephyr(phone.bank, CAST.ben.id, { membershipNumber: '1234567890', familyName: 'Wong', givenName: 'Ben' });
    await practice.addFault({ kind: 'lost', operation: 'OpenTimeDeposit' });
    await practice.addFault({ kind: 'drop', operation: 'TimeDepositOfRequest', times: 1000 });
    await fillIn(page, '2000');
    await confirm(page);
    await see(page, UNANSWERED);
    await button(page, 'Check later').click();
    // From here the connection works again, so what follows depends on the order that was sent and
    // not on a fault.
    await practice.clearFaults();

    await fillIn(page, '2000');
    // The same amount with another reward is not a plain retry. The customer is told of the
    // earlier order and led to its deposit, and no second one is opened.
    await pick(page, /^Zephyr miles/);
    await confirm(page);
    await see(page, 'You’ve already sent this one');
    await button(page, 'See the details').click();
    await see(page, OPENED);
    assert.equal(newDeposits().length, 1);
  },
);

journey(
  'whoever gives up without an answer or an event still finds the deposit at home',
  { customer: 'ben' },
  async (phone) => {
    const { page, practice } = arrive(phone, 'ben');
    // The socket seems sound, so only asking can bring the news.
    await phone.context.routeWebSocket('/graphql', (socket) =>
      socket.connectToServer().onMessage((message) => {
        if (JSON.parse(String(message)).type !== 'next') socket.send(message);
      }),
    );
    // The route applies to sockets opened after it was set, so the page must connect again.
    await page.reload();
    await logIn(phone);

    await fillIn(page, '6000');
    await practice.addFault({ kind: 'lost', operation: 'OpenTimeDeposit' });
    await practice.addFault({ kind: 'drop', operation: 'TimeDepositOfRequest', times: 1000 });
    await confirm(page);
    await button(page, 'Check later').click();
    await homeRow(page, 'Time deposits', '6,000.00').waitFor();
  },
);

journey(
  'a second tap and the back button do nothing while the order is on its way',
  { customer: 'ben' },
  async (phone) => {
    const { page, practice, newDeposits } = arrive(phone, 'ben');
    await fillIn(page, '5000');
    await button(page, 'Review').click();
    // Keeps the order on its way for three seconds, long enough for the second tap and the step
    // back.
    await practice.addFault({ kind: 'slow', operation: 'OpenTimeDeposit', ms: 3000 });

    // Both clicks happen in one go inside the page, before it can draw the button as disabled. Two
    // clicks through Playwright would leave time for that, and the second would wait for an
    // enabled button.
    await button(page, 'Open deposit').evaluate((element: HTMLElement) => {
      element.click();
      element.click();
    });
    // This step back comes while the answer is still out and must not leave the screen. The one
    // after the deposit has opened leads home as usual.
    await page.goBack();
    await see(page, OPENED);
    await page.goBack();

    await homeRow(page, 'Time deposits', '5,000.00').waitFor();
    assert.equal(newDeposits().length, 1);
  },
);
