/*
 * Exchanges money through the app and compares the outcome with the bank's ledger. The helpers
 * carry the common path: openExchange shows the form, field fills one side, and confirm goes
 * through the review. Balances build up within a journey, so a later expected amount depends on
 * the exchanges before it. Certain amounts steer the outcome here: 1111 fails, and 3333 stays
 * undecided until the practice clock moves on.
 */
import assert from 'node:assert/strict';
import { expect, type Page } from '@playwright/test';
import { MINUTE } from '../../bank/frame/time.ts';
import { button, press, see } from '../support/controls.ts';
import { setInForeground } from '../support/foreground.ts';
import { journey, type Phone } from '../support/phone.ts';
import { logIn } from '../support/signIn.ts';

const DONE = 'Money exchanged';

const field = (page: Page, name: string | RegExp) => page.getByRole('textbox', { name });
/**
 * Amounts come as strings with two decimals, yen included, and are compared as text without
 * rounding.
 */
const balances = async ({ practice }: Phone) => (await practice.balances('ada')).main;

const openExchange = (phone: Phone) => phone.open('ForeignExchangeStack');

/**
 * One name can stand for two accounts, as with US dollars, where the last entry is investment
 * cash. Taking the first picks the other one.
 */
async function pick(page: Page, side: 'sell' | 'buy', name: RegExp) {
  await press(page, new RegExp(`Currency to ${side}`));
  await page.getByRole('radio', { name }).first().click();
}

async function confirm(page: Page) {
  await button(page, 'Review').click();
  await button(page, 'Confirm').click();
}

async function sell(phone: Phone, amount: string) {
  const { page } = phone;
  await openExchange(phone);
  await field(page, 'You sell').fill(amount);
  await confirm(page);
}

journey('either side can be typed, and the ledger books what the review showed', { customer: 'ada' }, async (phone) => {
  const { page } = phone;
  await openExchange(phone);
  const depositOffer = page.getByText(/on a short-term time deposit/);
  await depositOffer.waitFor();
  // Investment cash opens no deposit.
  await press(page, /Currency to buy/);
  await page
    .getByRole('radio', { name: /US dollar/ })
    .last()
    .click();
  await expect(depositOffer).toHaveCount(0);
  await pick(page, 'buy', /US dollar/);

  // One cent more than the account's 186,420.50 HKD, the smallest amount that must be refused.
  await field(page, 'You sell').fill('186420.51');
  await see(page, 'That’s more than this account holds.');
  await expect(button(page, 'Review')).toBeDisabled();

  await field(page, 'You sell').fill('10000');
  // At 7.7950 HKD for a dollar, 10,000 / 7.7950 is 1,282.8736, shown as 1,282.87. Added to
  // 12,300.00 USD, that gives the 13,582.87 in the ledger.
  await expect(field(page, 'You buy')).toHaveValue('1282.87');
  await confirm(page);
  await see(page, DONE);
  assert.partialDeepStrictEqual(await balances(phone), { HKD: '176420.50', USD: '13582.87' });

  // Turning the offer down brings a second question, and Keep it returns to the offer, which can
  // then still be taken.
  await button(page, 'No, thanks').click();
  await button(page, 'Keep it').click();
  await button(page, 'See the offer').click();
  await press(page, /^7 days/);
  await button(page, 'Open deposit').click();
  await see(page, 'Your deposit is open');
  // The deposit takes the 1,282.87 USD just bought, which leaves the balance from before the
  // exchange.
  assert.equal((await balances(phone)).USD, '12300.00');
  await button(page, 'Done').click();

  await openExchange(phone);
  await pick(page, 'buy', /Euro/i);
  // Typing the bought side works out the sold one: 895.64 HKD for 100 EUR, so 176,420.50 falls to
  // 175,524.86.
  await field(page, 'You buy').fill('100');
  await expect(field(page, 'You sell')).toHaveValue('895.64');
  await confirm(page);
  await see(page, 'Your new EUR account is open.');
  assert.partialDeepStrictEqual(await balances(phone), { HKD: '175524.86', EUR: '100.00' });
});

journey(
  'with a fee: yen have no cents, and a rate that runs out in the review is confirmed anew',
  { customer: 'ada', clock: true, prepare: ({ practice }) => practice.scenario('ada', 'flag:fx_pricing_v2') },
  async (phone) => {
    const { page, practice } = phone;
    await openExchange(phone);
    await pick(page, 'buy', /yen/i);
    await field(page, 'You sell').fill('1000');
    await expect(field(page, 'You buy')).toHaveValue('19278');
    await button(page, 'Review').click();
    await button(page, 'Confirm').waitFor();

    // The rate changes while the review is open, so the quote on screen is still the old one.
    // Passing time makes it run out, and the new rate then has to be asked for.
    await practice.setRate('JPY', 0.05);
    await phone.passTimeUntil(button(page, 'Get a new rate'));
    await button(page, 'Get a new rate').click();
    // The fee of 1.00 HKD comes off first: (1,000 - 1) / 0.05 is 19,980 yen. The \s also matches a
    // non-breaking space.
    await expect(page.getByRole('dialog')).toContainText(/19,980\sJPY/);
    await button(page, 'Confirm').click();
    await see(page, DONE);
    assert.partialDeepStrictEqual(await balances(phone), { HKD: '185420.50', JPY: '19980.00' });
    await button(page, 'View details').click();
    await see(page, 'Reference number');
    await expect(page.getByText(/^1\.00\sHKD$/).filter({ visible: true })).toHaveCount(1);
  },
);

journey(
  'who buys cash for an order returns to it at once only if the cash is there',
  { customer: 'ada', clock: true },
  async (phone) => {
    const { page } = phone;
    const input = { screen: 'ForeignExchangeInputs', params: { skipSuccessScreen: true } } as const;
    await phone.open('ForeignExchangeStack', input);
    await field(page, 'You sell').fill('4444');
    await confirm(page);
    // The exchange is still undecided, so the waiting screen must show even though
    // skipSuccessScreen is set.
    await phone.passTimeUntil(page.getByText('We’re exchanging your money'));
  },
);

journey(
  'a lost answer exchanges once, and a failure is never shown as done',
  { customer: 'ada', clock: true },
  async (phone) => {
    const { page, practice } = phone;
    await practice.addFault({ kind: 'lost', operation: 'OrderFx', times: 1 });
    await sell(phone, '500');
    await phone.passTimeUntil(page.getByText(DONE));
    // One deduction of 500 from 186,420.50. A second exchange after the lost answer would leave
    // 185,420.50.
    assert.equal((await balances(phone)).HKD, '185920.50');
    await button(page, 'Done').click();

    await sell(phone, '1111');
    await see(page, /We couldn’t exchange your money|Your exchange didn’t go through/);
    // The balance is unchanged by the failure, and Try later leads back to the form, where the
    // next amount is typed without opening it anew.
    assert.equal((await balances(phone)).HKD, '185920.50');
    await button(page, 'Try later').click();

    await field(page, 'You sell').fill('3333');
    await confirm(page);
    await phone.passTimeUntil(page.getByText('We’re exchanging your money'));
    // The bank decides the waiting exchange once its clock has moved 30 seconds, and the balance
    // drops by 3,333.
    await practice.advanceClock({ seconds: 30 });
    await see(page, DONE);
    assert.equal((await balances(phone)).HKD, '182587.50');
    await button(page, 'Done').click();

    // She has seen the outcome, so the same again is a new exchange.
    await sell(phone, '3333');
    await phone.passTimeUntil(page.getByText('We’re exchanging your money'));
    await practice.advanceClock({ seconds: 30 });
    await see(page, DONE);
    assert.equal((await balances(phone)).HKD, '179254.50');
    await button(page, 'Done').click();

    // This time it is decided behind her back, and she is logged out before she returns.
    await sell(phone, '3333');
    await phone.passTimeUntil(page.getByText('We’re exchanging your money'));
    // In the background the outcome reaches the page, but Done is not pressed, so the customer has
    // not acknowledged it.
    await setInForeground(page, false);
    await practice.advanceClock({ seconds: 30 });
    await see(page, DONE);
    // Moves the page's clock six minutes ahead without firing its timers, so the app notices the
    // long absence when it returns to the foreground.
    await page.clock.setSystemTime((await page.evaluate(() => Date.now())) + 6 * MINUTE);
    await setInForeground(page, true);
    await logIn(phone);
    await sell(phone, '3333');
    await see(page, 'You’ve already sent this one');
    // 179,254.50 less 3,333 is 175,921.50, so the repeated attempt was recognised and booked
    // nothing more.
    assert.equal((await balances(phone)).HKD, '175921.50');
  },
);

journey(
  'a target price order fills when the rate falls, and another is cancelled over a lost answer',
  { customer: 'ada', expectedErrors: /ERR_EMPTY_RESPONSE|ERR_CONNECTION|Failed to fetch/ },
  async (phone) => {
    const { page, practice } = phone;
    await openExchange(phone);
    await page.getByText('Target price', { exact: true }).click();
    await field(page, 'You buy').fill('1000');
    // A target of 7.8 lies above the live 7.7950 and is refused, while 7.76 lies below it and is
    // accepted.
    await field(page, /Target price for 1 USD/).fill('7.8');
    await see(page, 'Set a price below the live rate of 7.7950 HKD.');
    await field(page, /Target price for 1 USD/).fill('7.76');
    await confirm(page);
    await see(page, 'Order placed');
    await press(page, /details/i);
    // Cancel order is offered while the order is open, so the rate falls only after it has been
    // placed.
    await button(page, 'Cancel order').waitFor();

    await practice.setRate('USD', 7.74);
    await button(page, 'View exchange').waitFor();
    // The order costs 7,752.40 HKD for 1,000 USD, or 7.7524 each, which stays under the target of
    // 7.76.
    assert.partialDeepStrictEqual(await balances(phone), { HKD: '178668.10', USD: '13300.00' });

    await phone.open('ForeignExchangeLimitOrderList');
    await press(page, /Buy 200,000\sJPY/);
    await button(page, 'Cancel order').click();
    // The fault is set just before the confirmation, so the cancellation is the request whose
    // answer goes missing.
    await practice.addFault({ kind: 'lost', operation: 'CancelLimitOrder' });
    await button(page, 'Confirm').click();
    await see(page, 'Cancellation received');
    // Done is looked up within the dialog, so that a button of that name on the page behind cannot
    // be pressed instead.
    await page.getByRole('dialog').getByRole('button', { name: 'Done' }).click();
    await expect(button(page, 'Cancel order')).toBeHidden();
  },
);

journey('the deposit rates have an exchange of their own, at a better rate', { customer: 'ada' }, async (phone) => {
  const { page } = phone;
  await press(page, /on [A-Z]{3} time deposits/);
  await page.getByRole('tab', { name: 'USD' }).click();
  await press(page, /rates/i);
  await button(page, 'Exchange').click();
  // The currency comes from the chosen USD tab and cannot be changed in this form.
  await expect(button(page, 'Currency to buy: USD')).toBeDisabled();
  await field(page, 'You buy').fill('2000');
  await confirm(page);
  // 2,000 USD at 7.7864 cost 15,572.80 HKD, against 15,590.00 at the ordinary 7.7950.
  await see(page, /You sold 15,572.80\sHKD and bought 2,000.00\sUSD/);
  await button(page, 'Done').click();
  assert.equal((await balances(phone)).USD, '14300.00');
});
