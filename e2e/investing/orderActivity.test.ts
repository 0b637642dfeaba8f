/*
 * Changes and cancels orders from their activity screen, for stocks and for funds, while the
 * bank's side shifts underneath. The journeys hold on to the bank's own order objects: writing to
 * one stands for an event elsewhere, and reading it shows whether the app's request took effect.
 * As the clock is under the journey's control, most waits go through passTimeUntil, which lets
 * time run until the expected text or button is there.
 */
import assert from 'node:assert/strict';
import { expect } from '@playwright/test';
import { CAST } from '../../bank/customer/cast.ts';
import { fundOrdersOf } from '../../bank/funds/orderBook.ts';
import { ordersOf } from '../../bank/trading/orders/orders.ts';
import { button, see } from '../support/controls.ts';
import { waitForHome } from '../support/loginChecks.ts';
import { journey, type Phone } from '../support/phone.ts';

const expectedErrors = /ERR_|TIMEOUT|Failed to|[Nn]etwork/;

const openOrder = (phone: Phone, ric: string) => {
  // Takes the first order in this stock that has a hold, which is money still set aside for it.
  // What comes back is the bank's live object and no copy, so later changes show in it.
  const order = ordersOf(phone.bank, CAST.ada.id).find((one) => one.ric === ric && one.holdId);
  assert.ok(order?.activityId);
  return { order, show: () => phone.open('ActivityDetail', { activityId: order.activityId ?? '' }) };
};

journey(
  'Ada changes an open order from its activity, and cancels it though the answer is lost',
  { customer: 'ada', clock: true, expectedErrors },
  async (phone) => {
    const { page, practice } = phone;
    const { order, show } = openOrder(phone, 'ORRL.O');
    const cash = async () => {
      const { accounts } = await practice.balances('ada');
      // Without such an account this is NaN, and the comparison at the end then fails instead of
      // passing unnoticed.
      return Number(accounts.find(({ kind }) => kind === 'investmentCash')?.balances.USD);
    };

    await show();
    const changeTo = async (shares: string) => {
      await button(page, 'Change order').click();
      await page.getByRole('textbox', { name: /Number of shares/ }).fill(shares);
      await phone.passTimeUntil(page.getByRole('button', { name: 'Review order', disabled: false }));
      await button(page, 'Review order').click();
    };
    await changeTo('3');
    // On another phone.
    Object.assign(order, { quantity: '4' });
    await button(page, 'Confirm').click();
    // The review was made for an order that has since become 4 shares, so the change to 3 is
    // refused and the screen catches up. The second attempt starts from 4 and goes through.
    await phone.passTimeUntil(page.getByText('This order has changed since'));
    await button(page, 'OK').click();
    await see(page, '4 shares');

    await changeTo('3');
    await button(page, 'Confirm').click();
    await phone.passTimeUntil(page.getByText('Your order is changed'));
    await button(page, 'View order').click();
    await see(page, '3 shares');
    expect(order.quantity).toBe('3');

    // Read just before cancelling, while the order's money is still held. The cancellation
    // releases it, so the cash must be higher afterwards.
    const held = await cash();
    await button(page, 'Cancel order').click();
    await practice.addFault({ kind: 'lost', operation: 'CancelInvestmentOrder' });
    // A second click and a lost answer both invite a repeated request, yet the customer must end
    // at one plain confirmation.
    await button(page, 'Yes, cancel it').dblclick();
    await phone.passTimeUntil(page.getByText('Order cancelled'));
    expect(order.status).toBe('CANCELLED');
    expect(await cash()).toBeGreaterThan(held);
    await button(page, 'Done').click();
    await expect(button(page, 'Cancel order')).toHaveCount(0);
    // "View order" has put no second page of it on the first.
    await button(page, 'Back').click();
    await waitForHome(page);
  },
);

journey(
  'a fund order is cancelled until its cut-off, and only when the bank says so',
  { customer: 'ada', clock: true, expectedErrors },
  async (phone) => {
    const { page, practice } = phone;
    // Relies on the order of the list: the first open order is the purchase, the second the sale.
    const [purchase, sale] = fundOrdersOf(phone.bank, CAST.ada.id).filter(({ status }) => status === 'OPEN_ORDER');
    assert.ok(purchase && sale);

    await phone.open('ActivityDetail', { activityId: sale.activityId });
    await button(page, 'Cancel order').click();
    await practice.addFault({ kind: 'lost', operation: 'CancelMutualFundOrder' });
    await button(page, 'Yes, cancel it').click();
    await phone.passTimeUntil(page.getByText('Order cancelled'));
    expect(sale.status).toBe('CANCELLED');
    await button(page, 'Done').click();

    await phone.open('ActivityDetail', { activityId: purchase.activityId });
    await button(page, 'Cancel order').click();
    // Puts the order back to 1970, long past its cut-off, once the question is already on the
    // screen. The app still offers to cancel, so the refusal has to come from the bank.
    Object.assign(purchase, { placementTime: new Date(0).toISOString() });
    await button(page, 'Yes, cancel it').click();
    await phone.passTimeUntil(page.getByText('It’s too late to cancel'));
    expect(purchase.status).not.toBe('CANCELLED');
  },
);
