import { mainAccountOf } from '../../accounts/accounts.ts';
import { openDiary } from '../../activities/history/Diary.ts';
import { BankAccounts, balanceOf } from '../../activities/ledger.ts';
import { CAST } from '../../customer/cast.ts';
import type { Bank } from '../../frame/bank.ts';
import { DAY, later } from '../../frame/time.ts';
import { countPurchase, countRefund, paymentDateOf, settleAdjustment } from './adjustments.ts';

const COFFEES = [
  { daysAgo: 9, amount: '64' },
  { daysAgo: 7, amount: '58', isRefunded: true },
  { daysAgo: 4, amount: '72' },
  { daysAgo: 2, amount: '48' },
  { daysAgo: 0, amount: '56' },
];

/** Carmen has a purchase in each state: one paid for, one given back, and three that the scheme still looks at. */
export function seedSchemeOffers(bank: Bank): void {
  const customerId = CAST.carmen.id;
  bank.state.schemeOffers = {
    openedOn: bank.clock.today(),
    activations: [{ customerId, offerId: 'pier-seven-coffee', at: later(bank.clock.now(), -10 * DAY) }],
    adjustments: [],
  };

  const main = mainAccountOf(bank, customerId);
  const before = balanceOf(bank, main.id, 'HKD');
  const { out, into } = openDiary(bank, main);
  const atMerchant = { other: BankAccounts.merchants };
  const merchant = { merchant: 'PIER SEVEN COFFEE HONG KONG', cleansedMerchant: 'Pier Seven Coffee' };
  for (const { daysAgo, amount, isRefunded } of COFFEES) {
    const purchase = out(
      daysAgo,
      amount,
      'FoodDrinks',
      { __typename: 'ActivityMerchantCardTransaction', ...merchant, merchantLogo: 'coffee' },
      atMerchant,
    );
    if (purchase.__typename !== 'ActivityMerchantCardTransaction') continue;
    countPurchase(bank, purchase);
    if (!isRefunded) continue;
    const refund = {
      __typename: 'ActivityRefundCardTransaction',
      ...merchant,
      relatedActivityId: purchase.id,
    } as const;
    into(daysAgo - 1, amount, 'FoodDrinks', refund, { ...atMerchant, status: 'REFUNDED' });
    countRefund(bank, purchase);
  }
  for (const adjustment of bank.state.schemeOffers.adjustments) {
    const at = paymentDateOf(adjustment);
    if (!adjustment.settled && at <= bank.clock.now().toISOString())
      bank.clock.at(at, () => settleAdjustment(bank, adjustment));
  }

  // Somebody else paid for the coffees, so that her balance stays as it was seeded.
  into(10, before.minus(balanceOf(bank, main.id, 'HKD')), 'Others', {
    __typename: 'ActivityFpsPaymentTransaction',
    counterPartyName: 'Paper Lantern Studio',
    message: 'Coffee for the team',
  });
}
