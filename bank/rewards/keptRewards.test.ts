import assert from 'node:assert/strict';
import { test } from 'node:test';
import { activitiesOf, isKind } from '../activities/activities.ts';
import { CAST } from '../customer/cast.ts';
import { addMonths, firstOfMonth } from '../frame/time.ts';
import { startTestBank } from '../testing/startTestBank.ts';

test('a reward that a refund takes back is no purchase, but makes the rewards before it smaller', async (t) => {
  const { as, bank, practice } = await startTestBank(t);
  for (const card of bank.state.cards) card.linkedAccountType = 'CREDIT';
  await practice.advanceClock({ days: 32 });
  const month = firstOfMonth(bank.clock.today());
  async function read() {
    const { cashFlow } = await as('daniel').read(
      `{ cashFlow(from: "${month}", to: "${addMonths(month, 2)}", categories: ["Cashback", "Promotions"]) {
        moneyIn moneyOut categoriesIn { category transactionCount totalAmount }
      } }`,
    );
    return cashFlow[0];
  }
  // One per cent, and five more from the partner.
  await practice.spend('daniel', { kind: 'purchase', amount: '1000', merchant: 'Little Orchard' });
  assert.equal((await read()).moneyIn, 60);

  await practice.spend('daniel', { kind: 'refund', amount: '500', merchant: 'Little Orchard' });
  assert.deepEqual(await read(), {
    moneyIn: 30,
    moneyOut: 0,
    categoriesIn: [
      { category: 'Promotions', transactionCount: 1, totalAmount: 25 },
      { category: 'Cashback', transactionCount: 1, totalAmount: 5 },
    ],
  });

  // There is no reward in the month of this refund.
  await practice.advanceClock({ days: 32 });
  await practice.spend('daniel', { kind: 'refund', amount: '500', merchant: 'Little Orchard' });
  assert.deepEqual(await read(), { moneyIn: 0, moneyOut: 0, categoriesIn: [] });
});

test('a purchase from before the bank’s first day gives its cashback back as well', async (t) => {
  const { bank, practice } = await startTestBank(t);
  const cashback = () => activitiesOf(bank, CAST.carmen.id).filter(isKind('ActivityCashback'));
  const before = cashback().length;
  await practice.spend('carmen', { kind: 'refund', amount: '1000' });
  const [newest] = cashback();
  assert.deepEqual([cashback().length - before, newest?.cashbackType, newest?.amount], [1, 'CASHBACK_CLAWBACK', '40']);
});
