import assert from 'node:assert/strict';
import { expect } from '@playwright/test';
import { CAST } from '../../bank/customer/cast.ts';
import { fundOrdersOf } from '../../bank/funds/orderBook.ts';
import { saveAnswers } from '../../bank/investments/profile/answers.ts';
import { button, see } from '../support/controls.ts';
import { journey, type Phone } from '../support/phone.ts';

const FUND = 'KVGLBTECHD01';
const BOUGHT = 'Your order is in';

function arrive({ bank, page, practice }: Phone) {
  const orders = () => fundOrdersOf(bank, CAST.ada.id);
  const seeded = orders().length;
  return { page, practice, newOrders: () => orders().slice(seeded) };
}

const openFund = async (phone: Phone, isin = FUND) => {
  await phone.open('MutualFundDetails', { isin });
  await see(phone.page, /Unit value on/);
};

async function review({ page }: Phone, amount: string) {
  await page.getByRole('textbox', { name: /How much do you want to invest/ }).fill(amount);
  await button(page, 'Review order').click();
  await agree(page);
}

async function agree(page: Phone['page']) {
  await page.getByRole('checkbox', { name: /agree to the terms/ }).click();
  await page.getByTestId('ScrollViewDrawerBody').last().press('End');
  await button(page, 'Agree').click();
}

journey(
  'an order whose answer is lost is placed once, and becomes units the same evening',
  { customer: 'ada', clock: true },
  async (phone) => {
    const { page, practice, newOrders } = arrive(phone);
    await openFund(phone);
    await button(page, 'Buy').click();
    await review(phone, '1234.56');
    await see(page, '9.88 HKD');

    await button(page, 'Read the fund’s documents').click();
    await button(page, 'Prospectus').click();
    await see(page, 'Page 1 of 1');
    await page.goBack();
    await expect(button(page, 'Prospectus')).toBeVisible();
    await page.keyboard.press('Escape');

    await practice.addFault({ kind: 'lost', operation: 'CreateMutualFundSubscriptionOrder' });
    await button(page, 'Place order').click();
    await see(page, BOUGHT);
    assert.deepEqual(
      newOrders().map(({ isin, amount, status }) => ({ isin, amount, status })),
      [{ isin: FUND, amount: '1234.56', status: 'OPEN_ORDER' }],
    );

    await button(page, 'Done').click();
    // Two dealing days, which holidays may put off by a week.
    await practice.advanceClock({ days: 12 });
    assert.equal(newOrders()[0]?.status, 'COMPLETED');
  },
);

journey('a monthly plan is made once, and changed rather than made again', { customer: 'ada' }, async (phone) => {
  const { page } = phone;
  const plans = () =>
    phone.bank.state.investmentPlans.filter(
      ({ customerId, productCode }) => customerId === CAST.ada.id && productCode === FUND,
    );
  await openFund(phone);
  await button(page, 'Buy').click();
  await page.getByRole('tab', { name: 'Every month' }).click();
  await review(phone, '600');
  await button(page, 'Start plan').click();
  await see(page, 'Your plan is set');
  await button(page, 'Done').click();
  assert.equal(plans().length, 1);

  await button(page, 'Buy').click();
  await page.getByRole('tab', { name: 'Every month' }).click();
  await see(page, /already have a monthly plan/);
  await expect(button(page, 'Review change')).toBeDisabled();
  await page.getByRole('textbox', { name: /How much do you want to invest/ }).fill('750');
  await button(page, 'Review change').click();
  await agree(page);
  await button(page, 'Change plan').click();
  await see(page, 'Your plan is set');
  assert.deepEqual(
    plans().map(({ amount }) => amount),
    ['750'],
  );

  // Nothing stands in her way, so nothing says so.
  await button(page, 'Done').click();
  await phone.open('InvestmentRule', { id: plans()[0]?.id ?? '' });
  await see(page, 'Next purchase');
  await expect(button(page, 'Change').last()).toBeEnabled();
  await expect(page.getByText(/suit your profile/)).toHaveCount(0);
});

journey(
  'a refusal leaves the form as it was, and a late one moves no money',
  { customer: 'ada', clock: true },
  async (phone) => {
    const { page, newOrders } = arrive(phone);
    await openFund(phone);
    await button(page, 'Buy').click();
    await review(phone, '5555');
    await button(page, 'Place order').click();
    await see(page, 'The order wasn’t accepted');
    await button(page, 'OK').click();
    assert.equal(newOrders().length, 0);

    await review(phone, '1111');
    await button(page, 'Place order').click();
    await phone.passTimeUntil(page.getByText('The order wasn’t accepted'));
    assert.deepEqual(
      newOrders().map(({ status }) => status),
      ['REJECTED'],
    );
  },
);

journey('a fund is found by filter in the hub, and bought', { customer: 'ada' }, async (phone) => {
  const { page, newOrders } = arrive(phone);
  await phone.open('InvestmentsStack', undefined);
  await page.getByRole('tab', { name: 'Funds', exact: true }).click();
  await see(page, 'Let a fund do the work');
  await button(page, 'See all funds').click();
  await button(page, 'Filter funds').click();
  await button(page, 'Bonds').last().click();
  await button(page, 'Show funds').click();
  await expect(page.getByText('Orsano Global Technology Fund').filter({ visible: true })).toHaveCount(0);
  await page
    .getByRole('button', { name: /Larkhaven China Bond Fund/ })
    .last()
    .click();
  await see(page, /Unit value on/);
  await button(page, 'Buy').click();
  await review(phone, '500');
  await button(page, 'Place order').click();
  await see(page, BOUGHT);
  assert.deepEqual(
    newOrders().map(({ isin, amount }) => ({ isin, amount })),
    [{ isin: 'KVCHNBNDHD01', amount: '500' }],
  );
});

journey('a fund for the long run is on offer as soon as the profile allows it', { customer: 'ada' }, async (phone) => {
  const { page, bank } = phone;
  const answer = (horizon: string) =>
    saveAnswers(bank, CAST.ada.id, [{ question: 'INVESTMENT_HORIZON', answer: horizon, version: 2 }]);
  answer('UP_TO_3_YEARS');
  await openFund(phone, 'KVRET045HA01');
  await expect(button(page, 'Buy')).toBeDisabled();
  await button(page, 'Update profile').click();
  const changes = page.getByRole('dialog', { name: 'What has changed?' });
  await changes.waitFor();
  answer('OVER_5_YEARS');
  await page.goBack();
  await changes.waitFor({ state: 'hidden' });
  await page.goBack();
  await expect(button(page, 'Buy')).toBeEnabled();
});

journey(
  'a customer who has not said what they know of funds is asked on the way to one, and comes back to it',
  { customer: 'ada', prepare: ({ practice }) => practice.scenario('ada', 'fund-upgrade-needed') },
  async (phone) => {
    const { page } = phone;
    await openFund(phone);
    await button(page, 'Continue').click();
    await see(page, 'First, a few questions');
    await button(page, 'Continue').last().click();
    await page.getByText('Neither of these').click();
    await button(page, 'Next').click();
    await button(page, 'Confirm').click();
    await see(page, 'Your profile is up to date');
    await button(page, 'Done').click();
    await see(page, 'Enable products');
    await button(page, 'Done').click();
    await see(page, 'Funds don’t suit your profile');
    await expect(button(page, 'Buy')).toBeDisabled();
  },
);
