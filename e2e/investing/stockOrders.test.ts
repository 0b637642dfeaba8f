/*
 * Places stock orders and monthly plans and makes sure that money is spent once, whatever happens
 * to the answers. The helpers fill in an order, lose its answer or read the bank's books, and the
 * journeys combine them with prices set by hand. Many follow one pattern: an order is placed and
 * its answer lost, something changes at the bank, and a similar order is tried. The app must then
 * either show the earlier order or let the new one through. Prices have to be set before the form
 * is opened or confirmed, since the amounts checked depend on them.
 */
import { expect, type Page } from '@playwright/test';
import { Decimal } from 'decimal.js';
import { CAST } from '../../bank/customer/cast.ts';
import { setPrice } from '../../bank/investments/instruments/prices.ts';
import { cancelOrder } from '../../bank/trading/orders/changeOrder.ts';
import { fillOrder } from '../../bank/trading/orders/execution.ts';
import { isOpenOrder, ordersOf } from '../../bank/trading/orders/orders.ts';
import { button, press, see } from '../support/controls.ts';
import { journey, type Phone } from '../support/phone.ts';

const expectedErrors = /ERR_|TIMEOUT|Failed to|[Nn]etwork/;

const openOrder = (phone: Phone, ric: string, tradeDirection: 'BUY' | 'SELL') =>
  phone.open('InvestmentsTradeScreen', { ric, tradeDirection });

const field = (page: Page, name: RegExp) => page.getByRole('textbox', { name });

/** Leaves an order without its answer. Until then the app asks for it again and again, and mustn't get it. */
async function loseAnswer({ page, practice }: Phone, place: () => Promise<void>) {
  // The order itself reaches the bank; what fails is the reply and, through the second fault, each
  // later question about it. Clearing the faults at the end matters, as the next order in the
  // journey needs its answers.
  await practice.addFault({ kind: 'lost', operation: 'ConfirmInvestmentOrder' });
  await practice.addFault({ kind: 'drop', operation: 'InvestmentOrderOfRequest', times: 1000 });
  await place();
  await button(page, 'Check later').click();
  await practice.clearFaults();
}

/** One share, at the market's price unless another limit is typed. */
async function buyAtLimit(phone: Phone, limit?: string) {
  const { page } = phone;
  await openOrder(phone, 'BRMB.O', 'BUY');
  await page.getByRole('tab', { name: 'Limit' }).click();
  // Without a limit the field keeps the price that the app has filled in.
  if (limit) await field(page, /Limit price/).fill(limit);
  await field(page, /Number of shares/).fill('1');
  await button(page, 'Review order').click();
  await button(page, 'Confirm').click();
}

/** What the bank has in its books. */
async function booksOf({ practice }: Phone) {
  const { accounts, holdings } = await practice.balances('ada');
  const cash = accounts.find(({ kind }) => kind === 'investmentCash')?.balances;
  // The bank gives its figures as text, so cash is turned into numbers for subtraction, while
  // holdings stay text. A stock that isn't held has no entry, which is why the journeys compare
  // with undefined.
  return { HKD: Number(cash?.HKD), USD: Number(cash?.USD), holdings };
}

journey(
  'Ada buys shares once, whatever becomes of the answer, and sells what makes no whole lot',
  { customer: 'ada', clock: true, expectedErrors },
  async (phone) => {
    const { page, practice } = phone;
    const start = await booksOf(phone);

    await openOrder(phone, '00066.HK', 'BUY');
    // 250 is a quantity that the market refuses and 500 one that it takes, so the button has to
    // stay disabled for the first.
    await field(page, /Number of shares/).fill('250');
    await phone.passTimeUntil(page.getByText('The market doesn’t take this quantity'));
    await expect(button(page, 'Review order')).toBeDisabled();

    await field(page, /Number of shares/).fill('500');
    await phone.passTimeUntil(page.getByText('13,605.73'));
    await button(page, 'Review order').click();
    await see(page, 'Stamp duty');
    // This refusal happens once and buys nothing. The form must come back with its 500 shares,
    // ready for another try.
    await practice.addFault({ kind: 'code', operation: 'ConfirmInvestmentOrder', code: 'ERR_DECLINED_999', times: 1 });
    await button(page, 'Confirm').click();
    await button(page, 'Back to the order').click();
    await expect(field(page, /Number of shares/)).toHaveValue('500');
    await button(page, 'Review order').click();
    await practice.addFault({ kind: 'lost', operation: 'ConfirmInvestmentOrder' });
    // Two clicks and a lost answer could each double the purchase; the holding of 500 below, not
    // 1,000, shows that one order was made.
    await button(page, 'Confirm').dblclick();
    await phone.passTimeUntil(page.getByText('Your order is with the market'));
    await see(page, 'Buying stocks can earn Zephyr miles');

    // The order trades when the bank's clock moves on, so the books are read after these seconds.
    await practice.advanceClock({ seconds: 5 });
    const bought = await booksOf(phone);
    expect(bought.holdings['00066.HK']).toBe('500');
    // The cash that left the account equals the total shown in the form. Rounding to two places
    // removes the tail that subtracting floating-point numbers can leave.
    expect((start.HKD - bought.HKD).toFixed(2)).toBe('13605.73');
    await button(page, 'Got it').click();

    await openOrder(phone, '00005.HK', 'SELL');
    await page.getByRole('switch', { name: 'Sell the odd lot' }).click();
    await phone.passTimeUntil(page.getByRole('button', { name: 'Review order', disabled: false }));
    await button(page, 'Review order').click();
    await button(page, 'Confirm').click();
    await phone.passTimeUntil(page.getByText('Your order is with the market'));
    await expect(page.getByText('Buying stocks can earn Zephyr miles')).toBeHidden();
    await practice.advanceClock({ seconds: 5 });
    // Just the shares beyond whole lots are sold, and 400 remain.
    expect((await booksOf(phone)).holdings['00005.HK']).toBe('400');
  },
);

journey(
  'the same money for shares at another price shows the first order, whose answer was lost',
  { customer: 'ada', expectedErrors },
  async (phone) => {
    const { page, bank } = phone;
    const spend = async (money: string) => {
      await openOrder(phone, 'BRMB.O', 'BUY');
      await page.getByRole('tab', { name: 'Amount' }).click();
      await field(page, /Amount/).fill(money);
      await expect(button(page, 'Review order')).toBeEnabled();
      // The same question again, after a while without it.
      for (const name of ['Shares', 'Amount']) await page.getByRole('tab', { name }).click();
      // The tabs were switched back and forth after the amount was typed, so the review must rest
      // on the amount that is still in the field.
      await button(page, 'Review order').click();
      await button(page, 'Confirm').click();
    };
    // 300 USD buy 0.75 shares at 400 but a whole share at 300. The 0.75 in the details therefore
    // proves that the first order is shown, although the two would differ in shares.
    setPrice(bank, 'BRMB.O', '400');
    await loseAnswer(phone, () => spend('300'));

    setPrice(bank, 'BRMB.O', '300');
    await spend('300');
    await see(page, 'You’ve already placed an order like this');
    await button(page, 'See the details').click();
    await see(page, 'Your order is with the market');
    await see(page, '0.75');
  },
);

journey(
  'a limit that was left at the market’s price, then typed, is one order when its answer was lost',
  { customer: 'ada', expectedErrors },
  async (phone) => {
    const { page, bank } = phone;
    setPrice(bank, 'BRMB.O', '400');
    await loseAnswer(phone, () => buyAtLimit(phone));

    setPrice(bank, 'BRMB.O', '410');
    // The first order took 400 from the market's price and this one has it typed. Both are one
    // share at 400, so how the limit came about makes no difference, nor does the market's move to
    // 410.
    await buyAtLimit(phone, '400');
    await see(page, 'You’ve already placed an order like this');
  },
);

journey(
  'an order that was cancelled after its answer was lost is not taken for the next one',
  { customer: 'ada', expectedErrors },
  async (phone) => {
    const { page, bank } = phone;
    const openOrders = () =>
      ordersOf(bank, CAST.ada.id).filter((order) => order.ric === 'BRMB.O' && isOpenOrder(order));
    setPrice(bank, 'BRMB.O', '400');
    // A limit of 390 lies under the market's 400, so the purchase stays open and can still be
    // cancelled.
    await loseAnswer(phone, () => buyAtLimit(phone, '390'));
    // The filter returns a new list, so cancelling doesn't disturb the loop.
    for (const order of openOrders()) cancelOrder(bank, order);

    await buyAtLimit(phone, '395');
    await see(page, 'Your order is with the market');
    // The cancelled order must not be reported in place of this one, and the new limit of 395 is
    // the only one left open.
    expect(openOrders().map(({ limit }) => limit)).toEqual(['395']);
  },
);

journey(
  'an order that had traded in part when it ended is shown before it is placed again',
  { customer: 'ada', expectedErrors },
  async (phone) => {
    const { page, bank } = phone;
    setPrice(bank, 'BRMB.O', '400');
    await loseAnswer(phone, () => buyAtLimit(phone, '390'));
    const order = ordersOf(bank, CAST.ada.id).find((each) => each.ric === 'BRMB.O' && isOpenOrder(each));
    if (!order) throw new Error('The bank has no such order.');
    // Trades half of the one share, 0.5 at 390, before the rest is cancelled. Unlike an order
    // cancelled untouched, this one has spent money, so the customer must see it before buying
    // again.
    fillOrder(bank, order, new Decimal(390), Decimal.div(order.quantity, 2));
    cancelOrder(bank, order);

    await buyAtLimit(phone, '390');
    await see(page, 'You’ve already placed an order like this');
    await button(page, 'See the details').click();
    await see(page, 'Cancelled');
  },
);

journey(
  'Ada sets a limit between two prices, then one that the market takes, and plans the same stock only once',
  { customer: 'ada', clock: true, expectedErrors },
  async (phone) => {
    const { page, practice } = phone;
    await openOrder(phone, '00066.HK', 'BUY');
    await page.getByRole('tab', { name: 'Limit' }).click();
    // 25.02 falls between two prices that the market allows, and the form names the nearest one,
    // 25.000.
    await field(page, /Limit price/).fill('25.02');
    await see(page, 'The nearest price is 25.000');
    await field(page, /Limit price/).fill('25');
    await field(page, /Number of shares/).fill('500');
    await phone.passTimeUntil(page.getByRole('button', { name: 'Review order', disabled: false }));
    await button(page, 'Review order').click();
    await button(page, 'Confirm').click();
    await phone.passTimeUntil(page.getByText('Your order is with the market'));
    // The order has been accepted but hasn't traded, so there is no holding yet.
    expect((await booksOf(phone)).holdings['00066.HK']).toBeUndefined();
    await button(page, 'Got it').click();

    await phone.open('InvestmentsStockRecurringOrderScreen', { ric: 'BRMB.O' });
    // One below the smallest plan of 10 USD.
    await field(page, /Amount/).fill('9');
    await see(page, 'Plans start at 10 USD');
    await field(page, /Amount/).fill('120');
    await button(page, 'Review plan').click();
    await practice.addFault({ kind: 'lost', operation: 'CreateInvestmentRule' });
    // The lost answer and the double click must still leave a single plan, which the same screen
    // then reports instead of offering another.
    await button(page, 'Confirm').dblclick();
    await phone.passTimeUntil(page.getByText('Your plan is set'));

    await phone.open('InvestmentsStockRecurringOrderScreen', { ric: 'BRMB.O' });
    await see(page, 'You already have a plan for this.');
    await page.getByRole('link', { name: 'View your plan' }).click();
    await button(page, 'End plan').click();
    await practice.addFault({ kind: 'lost', operation: 'CancelInvestmentRule' });
    await button(page, 'Confirm').click();
    // The button goes away although the answer to the cancellation was lost, so the app has
    // learned from the bank that the plan has ended.
    await expect(button(page, 'End plan')).toHaveCount(0);
    await phone.open('InvestmentsStockRecurringOrderScreen', { ric: 'BRMB.O' });
    await see(page, 'Pay from my main account');
    // Counts visible text alone, because a screen opened earlier can remain hidden in the page.
    await expect(page.getByText('You already have a plan for this.').filter({ visible: true })).toHaveCount(0);
  },
);

journey(
  'all shares are sold by amount though their price moves, a purchase becomes a plan for the same money, and back, a new plan begins as one, and the next purchase doesn’t',
  { customer: 'ada', expectedErrors },
  async (phone) => {
    const { page, practice, bank } = phone;
    setPrice(bank, 'BRMB.O', '400.07');
    await openOrder(phone, 'BRMB.O', 'SELL');
    await page.getByRole('tab', { name: 'Amount' }).click();
    await button(page, 'Max').click();
    // Max stands for the whole holding, about 6.25 shares at 400.07. Taken literally at the next
    // price of 401.30, the same 2500.43 would sell only about 6.23 and leave a remainder, so the
    // holding must be gone afterwards.
    await expect(field(page, /Amount/)).toHaveValue('2500.43');
    setPrice(bank, 'BRMB.O', '401.3');
    await button(page, 'Review order').click();
    await button(page, 'Confirm').click();
    await see(page, 'Your order is with the market');
    await practice.advanceClock({ seconds: 5 });
    expect((await booksOf(phone)).holdings['BRMB.O']).toBeUndefined();
    await button(page, 'Got it').click();

    await openOrder(phone, 'BRMB.O', 'BUY');
    await page.getByRole('tab', { name: 'Limit' }).click();
    await field(page, /Limit price/).fill('350');
    await page.getByRole('tab', { name: 'Amount' }).click();
    await field(page, /Amount/).fill('300');
    // Picks the last visible switch by its position, so another switch placed below it would be
    // clicked instead.
    const monthly = page.getByRole('switch').filter({ visible: true }).last();
    await monthly.click();
    await see(page, 'Pay from my main account');
    await expect(field(page, /Amount/)).toHaveValue('300');
    await monthly.click();
    // The amount goes along into the plan and the limit of 350 waits behind it, so turning the
    // switch off restores the order as it was.
    await expect(field(page, /Limit price/)).toHaveValue('350');

    await phone.open('InvestmentRulesV2', undefined);
    await press(page, 'New plan');
    await press(page, /US stocks and ETFs/);
    await see(page, 'Most traded today');
    // The stock is opened directly and not from the list, yet Buy must still remember that a plan
    // was begun.
    await phone.open('InvestmentsStockDetail', { ric: 'BRMB.O' });
    await button(page, 'Buy').click();
    await see(page, /^Monthly plan for/);
    await field(page, /Amount/).fill('50');
    await button(page, 'Review plan').click();
    await button(page, 'Confirm').click();
    await see(page, 'Your plan is set');
    await button(page, 'Got it').click();
    // With the plan set, that intention is used up: Buy on another stock opens an ordinary
    // purchase.
    await phone.open('InvestmentsStockDetail', { ric: 'ORRL.O' });
    await button(page, 'Buy').click();
    await see(page, /^Buy Orrelle/);
  },
);

journey(
  'a market order is reviewed again when the price has moved on since its review',
  { customer: 'ada', expectedErrors },
  async (phone) => {
    const { page, practice, bank } = phone;
    setPrice(bank, 'BRMB.O', '400');
    await openOrder(phone, 'BRMB.O', 'BUY');
    await page.getByRole('tab', { name: 'Amount' }).click();
    await field(page, /Amount/).fill('880');
    await button(page, 'Review order').click();
    await see(page, 'About 400.0000 USD');
    // Moves the price by a tenth between review and confirmation. The first Confirm must place
    // nothing and ask for another review at 440.
    setPrice(bank, 'BRMB.O', '440');
    await button(page, 'Confirm').click();
    await see(page, 'The price has moved on');
    await button(page, 'OK').click();
    await button(page, 'Review order').click();
    await see(page, 'About 440.0000 USD');
    await button(page, 'Confirm').click();
    await see(page, 'Your order is with the market');
    await practice.advanceClock({ seconds: 5 });
    // 880 USD were 2.2 shares at 400 but are 2 at 440, so quantity and price both show that the
    // second review counted. The first entry of the list is taken to be the latest order.
    expect(ordersOf(bank, CAST.ada.id)[0]).toMatchObject({ averagePrice: '440', quantity: '2' });
  },
);
