/*
 * Checks that answers the page already holds are renewed once money moves. The customer's savings
 * are first brought just below a cashback threshold, then all hubs are visited under watch, and a
 * salary and a purchase follow. Nothing is reopened afterwards, so what is on hand must correct
 * itself.
 */
import { expect } from '@playwright/test';
import { Decimal } from 'decimal.js';
import { mainAccountOf } from '../../bank/accounts/accounts.ts';
import { BankAccounts, post } from '../../bank/activities/ledger.ts';
import { CAST } from '../../bank/customer/cast.ts';
import { unlimitedCashbackInfo } from '../../bank/rewards/programme/unlimitedCashback.ts';
import { HUBS, visit } from '../bench/hubs.ts';
import { sleepUntilTen } from '../support/clock.ts';
import { journey, type Phone } from '../support/phone.ts';
import { watchAnswers } from '../support/staleAnswers.ts';

const ADA = CAST.ada.id;
const SHORT_OF_UNLIMITED_CASHBACK = 1000;

/** The salary then takes her savings over the threshold. */
function saveUpToUnlimitedCashback({ bank }: Phone) {
  const { remainingBalance } = unlimitedCashbackInfo(bank, ADA);
  // With 150000 still to go, this posts 149000 and leaves 1000 for the salary to cover.
  const amount = Decimal.sub(remainingBalance, SHORT_OF_UNLIMITED_CASHBACK);
  post(bank, { from: BankAccounts.otherBanks, to: mainAccountOf(bank, ADA).id, unit: 'HKD', amount });
}

journey(
  'no figure that the customer has looked at outlives a movement of money',
  {
    customer: 'ada',
    clock: true,
    prepare: async (phone) => {
      await sleepUntilTen(phone);
      saveUpToUnlimitedCashback(phone);
    },
  },
  async ({ page, practice }) => {
    const findStale = await watchAnswers(page);
    for (const hub of HUBS) await visit(page, hub);
    // Nothing may be stale before the money moves, or the second check would prove little.
    await expect.poll(findStale).toEqual([]);

    await practice.scenario('ada', 'salary');
    await practice.spend('ada', { kind: 'purchase', amount: '123.4' });
    await expect.poll(findStale).toEqual([]);
  },
);
