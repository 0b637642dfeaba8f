import assert from 'node:assert/strict';
import { expect } from 'playwright/test';
import type { Page } from 'playwright-core';
import { CAST } from '../../bank/customer/cast.ts';
import { button, press, see } from '../support/controls.ts';
import { journey, type Phone } from '../support/phone.ts';

const TERMS = { name: /I’ve read and agree/ };

async function agree(page: Page) {
  await page.getByRole('checkbox', TERMS).click();
  const agreeButton = button(page, 'Agree');
  // The terms have to be read to their end.
  await page
    .getByTestId('ScrollViewDrawerBody')
    .last()
    .evaluate((body) => body.scrollTo(0, body.scrollHeight));
  await agreeButton.click();
  await expect(page.getByRole('checkbox', TERMS)).toBeChecked();
}

async function review(page: Page, amount: string) {
  await page.getByRole('textbox', { name: /Amount in USD/ }).fill(amount);
  await button(page, 'Review order').click();
  await see(page, 'Check your order');
}

const ordersOf = ({ bank }: Phone) =>
  bank.state.investmentOrders.filter(({ ric, requestId }) => ric === 'BTCUSD.DA' && requestId);

journey(
  'a purchase costs what was confirmed, and an answer that is lost orders once',
  { customer: 'ada' },
  async (phone) => {
    const { page, practice } = phone;
    await phone.open('InvestmentsVADetailsScreen', { ric: 'BTCUSD.DA' });
    await press(page, 'Buy');
    await review(page, '614.80');
    await see(page, /0\.010000 BTC/);
    await agree(page);

    await practice.addFault({ kind: 'lost', operation: 'ConfirmInvestmentOrder' });
    await button(page, 'Confirm').click();
    await see(page, 'Your order to buy is placed');
    assert.deepEqual(
      ordersOf(phone).map(({ quantity }) => quantity),
      ['0.01'],
    );
    await button(page, 'Done').click();
  },
);

journey('too much for the limit says what is left, and the limit can be raised', { customer: 'ada' }, async (phone) => {
  const { page } = phone;
  phone.bank.state.virtualAssetLimits[CAST.ada.id] = '1000';
  await phone.open('InvestmentsVABuyScreen', { symbol: 'BTCUSD.DA' });
  await page.getByRole('textbox', { name: /Amount in USD/ }).fill('500');
  await see(page, /Over your limit/);
  await button(page, 'Raise limit').click();
  await page.getByRole('slider').press('End');
  await button(page, 'Set limit').click();
  await expect(page.getByText(/Over your limit/)).toBeHidden();
});
