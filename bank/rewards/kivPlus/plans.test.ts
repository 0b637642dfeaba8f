import assert from 'node:assert/strict';
import { test } from 'node:test';
import { mainAccountOf } from '../../accounts/accounts.ts';
import { BankAccounts, post } from '../../activities/ledger.ts';
import { CAST } from '../../customer/cast.ts';
import { addDays, addMonths, dayOf, daysBetween, firstOfMonth } from '../../frame/time.ts';
import { beginAt } from '../../testing/beginAt.ts';
import { startTestBank } from '../../testing/startTestBank.ts';

const PLAN = '{ kivPlusInfo { planType awardOrigin expectedEndedAt } }';
const VOUCHERS = '{ loyaltyVouchers(input: { statuses: [ASSIGNED] }) { id } }';

test('a month’s average of a million brings three months as a member, with a coffee in each', async (t) => {
  beginAt(t);
  const { bank, practice, as } = await startTestBank(t);
  const { id: main } = mainAccountOf(bank, CAST.ben.id);
  const money = { unit: 'HKD', amount: 1_000_000 } as const;
  post(bank, { ...money, from: BankAccounts.otherBanks, to: main });
  const thisMonth = firstOfMonth(bank.clock.today());
  const goTo = (month: number) =>
    practice.advanceClock({ days: daysBetween(bank.clock.today(), addMonths(thisMonth, month)) });

  await goTo(2);
  post(bank, { ...money, from: main, to: BankAccounts.otherBanks });
  const { kivPlusInfo } = await as('ben').read(PLAN);
  assert.deepEqual([kivPlusInfo.planType, kivPlusInfo.awardOrigin], ['KIV_PLUS', 'BALANCE']);
  assert.equal(dayOf(kivPlusInfo.expectedEndedAt), addDays(addMonths(thisMonth, 5), -1));
  assert.equal((await as('ben').read(VOUCHERS)).loyaltyVouchers.length, 1);
  assert.equal((await as('ada').read(PLAN)).kivPlusInfo, null);

  await goTo(5);
  assert.equal((await as('ben').read(PLAN)).kivPlusInfo.planType, null);
  const endings = bank.state.notifications.filter(({ messageCode }) => messageCode === 'KIV_PLUS_ENDED');
  assert.deepEqual(
    endings.map(({ customerId }) => customerId),
    [CAST.ben.id],
  );
  assert.equal(bank.state.loyaltyVouchers.filter(({ customerId }) => customerId === CAST.ben.id).length, 3);
});

test('a trial gives way to the plan once its member has kept the balance', async (t) => {
  const { bank, practice, as } = await startTestBank(t);
  await practice.scenario('ben', 'kivplus-trial');
  const { id: main } = mainAccountOf(bank, CAST.ben.id);
  post(bank, { unit: 'HKD', amount: 1_000_000, from: BankAccounts.otherBanks, to: main });
  const inTwoMonths = addMonths(firstOfMonth(bank.clock.today()), 2);
  await practice.advanceClock({ days: daysBetween(bank.clock.today(), inTwoMonths) });
  const { kivPlusInfo } = await as('ben').read('{ kivPlusInfo { planType previousPlanType awardOrigin } }');
  assert.deepEqual(Object.values(kivPlusInfo), ['KIV_PLUS', 'KIV_PLUS_TRIAL', 'BALANCE']);
});
