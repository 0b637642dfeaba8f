import { expect } from '@playwright/test';
import { Decimal } from 'decimal.js';
import { type Account, mainAccountOf } from '../../bank/accounts/accounts.ts';
import { closingBalances } from '../../bank/accounts/closingBalances.ts';
import { activitiesOf } from '../../bank/activities/activities.ts';
import { movementsOf, sum } from '../../bank/activities/ledger.ts';
import { findCreditAccount } from '../../bank/credit/creditAccounts.ts';
import { addDays, addMonths, DAY, dayOf, daysBetween, firstOfMonth } from '../../bank/frame/time.ts';
import { applicantOf } from '../onboarding/applying.ts';
import { button, press, see } from '../support/controls.ts';
import { written } from '../support/figures.ts';
import type { Phone } from '../support/phone.ts';
import { logIn } from '../support/signIn.ts';

const LATEST_DAY_OF_MONTH = 15;

/** The bank and the phone go on together, which ends the login. */
export async function letDaysPass(phone: Phone, days: number) {
  await phone.passTime(days * DAY);
  await logIn(phone);
  await phone.page.getByTestId('DashboardReady').waitFor();
}

/** What a yearly rate brings on Hong Kong dollars from one day up to the day before another. */
export function interestAt({ bank }: Phone, rate: string, accounts: Account[], [from, until]: [string, string]) {
  const balances = accounts.flatMap(({ id }) => closingBalances(bank, id, 'HKD', from, until));
  return sum(balances).times(rate).dividedBy(365).toDecimalPlaces(2, Decimal.ROUND_DOWN).toFixed();
}

/** Three months, and on into the first half of a month, so that no interest arrives while everything is wound up. */
export async function letThreeMonthsPass(phone: Phone) {
  const { page, bank } = phone;
  const today = bank.clock.today();
  let last = addMonths(today, 3);
  while (Number(last.slice(8)) > LATEST_DAY_OF_MONTH) last = addDays(last, 1);
  await letDaysPass(phone, daysBetween(today, last));

  // The goal has been filled, the deposit has come back, and nothing is overdue.
  const { id } = applicantOf(phone);
  await see(page, 'Iceland');
  await expect(page.getByText('3-month')).toHaveCount(0);
  expect(findCreditAccount(bank, id)?.currentDpd).toBe(0);
  const amountsOf = (kind: string) =>
    activitiesOf(bank, id)
      .filter(({ __typename }) => __typename === kind)
      .map(({ amount }) => amount);
  expect(amountsOf('ActivityCampaignReward')).toEqual(['100']);
  expect(new Set(amountsOf('ActivityLoCInstalmentChargingTransaction'))).toEqual(new Set(['861.34']));
  // 10,000 for three months at 3 %, on top of what was put in and came back.
  const interest = new Decimal(10_000 * 0.03).times(daysBetween(today, addMonths(today, 3))).dividedBy(365);
  expect(amountsOf('ActivityTimeDepositTransaction')).toEqual([
    '10000',
    interest.toFixed(2, Decimal.ROUND_DOWN),
    '10000',
  ]);
  const month = firstOfMonth(bank.clock.today());
  const savings = interestAt(phone, '0.0125', [mainAccountOf(bank, id)], [addMonths(month, -1), month]);
  expect(amountsOf('ActivityInterestTransaction')).toContain(savings);
}

/** Last month's, whose closing balance is the ledger's. */
export async function readStatement(phone: Phone) {
  const { page, bank } = phone;
  const month = firstOfMonth(bank.clock.today());
  const title = new Date(addDays(month, -1)).toLocaleString('en-US', {
    month: 'long',
    year: 'numeric',
    timeZone: 'UTC',
  });
  const account = mainAccountOf(bank, applicantOf(phone).id).id;
  const closing = sum(
    movementsOf(bank, account, 'HKD')
      .filter(({ at }) => dayOf(at) < month)
      .map(({ amount }) => amount),
  );

  await button(page.getByRole('region', { name: 'Accounts' }), /^See all/).click();
  await button(page, 'Statements').click();
  await press(page, title);
  await see(page, /Closing balance/);
  await see(page, written(closing.toFixed(2), '').trim());
  await button(page, 'Back').click();
  await button(page, 'Back').click();
  await button(page, 'Home').click();
}
