import assert from 'node:assert/strict';
import { test } from 'node:test';
import { fundFromOtherBank } from '../../accounts/transfers.ts';
import { CAST } from '../../customer/cast.ts';
import { DAY } from '../../frame/time.ts';
import { startTestBank } from '../../testing/startTestBank.ts';
import { closeInvestmentAccount } from '../account/closing.ts';
import { cashAccountOf } from '../cash/cashAccount.ts';
import { addInvestmentAccount, investmentAccountOf } from '../signUp/investmentAccounts.ts';
import { tierOf } from './tierFees.ts';
import { reviewTiers } from './tierReview.ts';

test('a new fee tier is told once, and only to customers with an open account', async (t) => {
  const { bank } = await startTestBank(t);
  const timesTold = (customerId: string) =>
    bank.state.notifications.filter(
      (one) => one.customerId === customerId && one.messageCode === 'INVEST_FEE_TIER_CHANGED',
    ).length;
  const accountOf = (id: string) => investmentAccountOf(bank, id) ?? assert.fail();
  closeInvestmentAccount(bank, accountOf(CAST.ada.id));
  closeInvestmentAccount(bank, accountOf(CAST.frankie.id));
  addInvestmentAccount(bank, CAST.frankie.id, {});
  for (const id of [CAST.ada.id, CAST.frankie.id]) bank.state.feeTiers[id] = 'TIER_4';
  bank.clock.advance(32 * DAY);
  assert.deepEqual([timesTold(CAST.ada.id), timesTold(CAST.frankie.id)], [0, 1]);
});

test('a tier is reached with exactly what it asks for', async (t) => {
  const { bank } = await startTestBank(t);
  const { id } = CAST.frankie;
  for (const [amount, tier] of [
    ['99999.99', 'TIER_1'],
    ['0.01', 'TIER_2'],
  ] as const) {
    fundFromOtherBank(bank, cashAccountOf(bank, id), 'HKD', amount);
    reviewTiers(bank);
    assert.equal(tierOf(bank, id), tier);
  }
});
