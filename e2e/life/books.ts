import { expect } from '@playwright/test';
import { Decimal } from 'decimal.js';
import { accountsOf } from '../../bank/accounts/accounts.ts';
import { activitiesOf } from '../../bank/activities/activities.ts';
import { sum } from '../../bank/activities/ledger.ts';
import { pageOf } from '../../bank/activities/listing.ts';
import type { Bank } from '../../bank/frame/bank.ts';
import { applicantOf } from '../onboarding/applying.ts';
import { button, see } from '../support/controls.ts';
import { written } from '../support/figures.ts';
import type { Phone } from '../support/phone.ts';

const ROWS_ON_HOME = 4;

/** What does not add up to nothing, by unit. */
function imbalancesOf(bank: Bank): string[] {
  const entries = bank.state.ledger.postings.flatMap((posting) => posting.entries);
  return [...Map.groupBy(entries, ({ unit }) => unit)]
    .map(([unit, members]) => `${sum(members.map(({ amount }) => amount)).toFixed()} ${unit}`)
    .filter((total) => !total.startsWith('0 '));
}

/** Money that has moved on the customer's accounts without a word in their activities. */
function untoldPostingsOf(bank: Bank, customerId: string) {
  const accounts = accountsOf(bank, customerId).map(({ id }) => id);
  const told = new Set(activitiesOf(bank, customerId).flatMap((activity) => Object.values<unknown>({ ...activity })));
  return bank.state.ledger.postings.filter(({ entries }) =>
    entries.some(({ accountId, amount }) => accounts.includes(accountId) && !told.has(amount.replace('-', ''))),
  );
}

const amountsOf = (rows: readonly string[]) => rows.map((row) => /[\d,]+\.\d\d/.exec(row)?.[0]);

/** From the home screen and back to it: what it shows, the list of activities and the ledger are of one mind. */
export async function expectBooksToAgree(phone: Phone) {
  const { page, bank, practice } = phone;
  const { id, shortName } = applicantOf(phone);
  expect(imbalancesOf(bank)).toEqual([]);
  expect(untoldPostingsOf(bank, id)).toEqual([]);

  const { main, assetsInHkd } = await practice.balances(shortName);
  await see(page, written(assetsInHkd));
  const accounts = page.getByRole('region', { name: 'Accounts' });
  for (const [currency, balance] of Object.entries(main)) {
    if (currency === 'HKD' || !new Decimal(balance).isZero()) {
      await expect(accounts).toContainText(written(balance, currency));
    }
  }

  const newest = pageOf(bank, id, { first: ROWS_ON_HOME, includePending: true }).items;
  if (newest.length === 0) return;
  const expected = newest.map(({ amount }) => written(new Decimal(amount).toFixed(2), '').trim());
  const recent = page.getByRole('region', { name: 'Recent activity' });
  const rows = page.getByTestId('ActivityRow').filter({ visible: true });
  await expect.poll(async () => amountsOf(await recent.getByTestId('ActivityRow').allInnerTexts())).toEqual(expected);
  await button(recent, /^See all/).click();
  await page.getByTestId('ActivityList').waitFor();
  await expect.poll(async () => amountsOf(await rows.allInnerTexts()).slice(0, ROWS_ON_HOME)).toEqual(expected);
  await button(page, 'Back').click();
  await recent.waitFor();
}
