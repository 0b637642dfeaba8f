import { Decimal } from 'decimal.js';
import { savingsOf } from '../../accounts/accounts.ts';
import type { Purchase } from '../../cards/spend.ts';
import { FOUNDING_MERCHANTS } from '../../content/posts/foundingMerchants.ts';
import type { Bank } from '../../frame/bank.ts';
import type { CvpProgramType } from '../../frame/schema.generated.ts';
import { firstOfMonth } from '../../frame/time.ts';
import { earnedUnder, payEarning } from '../earnings.ts';
import { membershipsOf } from '../memberships.ts';
import { notifyCapReached } from './notifications.ts';
import { unlimitedCashbackInfo } from './unlimitedCashback.ts';

const MILES_PER_DOLLAR = new Decimal('0.25');
export const KIV_PLUS_FACTOR = 2;

/** Until unlimited cashback is unlocked, a month's purchases earn no more than this, in Hong Kong dollars. */
export const MONTHLY_CASHBACK_CAP = 200;

/**
 * For each Hong Kong dollar spent, now or by a purchase that was made before. `spent` is what it has just taken out of
 * the savings that decide.
 */
export function rewardRateOf(
  bank: Bank,
  customerId: string,
  programme: CvpProgramType,
  { spent, timestamp }: { spent?: Decimal.Value; timestamp?: string } = {},
) {
  const rate =
    programme === 'CASHBACK'
      ? unlimitedCashbackInfo(bank, customerId, spent).availableCashback.cashbackRate
      : MILES_PER_DOLLAR;
  return membershipsOf(bank, customerId, timestamp).kivPlusPlan ? rate.times(KIV_PLUS_FACTOR) : rate;
}

export const monthlyLimitOf = (bank: Bank, customerId: string) => ({
  name: `cashback of ${customerId} in ${firstOfMonth(bank.clock.today())}`,
  most: MONTHLY_CASHBACK_CAP,
});

const isCapped = ({ merchant, cleansedMerchant = merchant }: Purchase) =>
  !FOUNDING_MERCHANTS.some(({ tiers, title }) => tiers?.includes('Unlimited') && title.en === cleansedMerchant);

export function earnOnPurchase(bank: Bank, purchase: Purchase): void {
  const { customerId, amount, fromAccountId, timestamp } = purchase;
  const { programme } = membershipsOf(bank, customerId, timestamp);
  if (!programme) return;

  const isFromSavings = savingsOf(bank, customerId).some(({ id }) => id === fromAccountId);
  const spent = isFromSavings ? amount : 0;
  const reward = rewardRateOf(bank, customerId, programme, { spent, timestamp }).times(amount);
  if (programme === 'ZEPHYR') {
    payEarning(bank, purchase, 'miles', reward);
  } else {
    // What is earned while it is unlimited leaves the month's limit as it was.
    const hasCap = isCapped(purchase) && !unlimitedCashbackInfo(bank, customerId, spent).isUnlocked;
    const limit = hasCap ? monthlyLimitOf(bank, customerId) : undefined;
    const isPaid = payEarning(bank, purchase, 'cashback', reward, limit);
    if (isPaid && limit && earnedUnder(bank, limit.name).gte(limit.most)) {
      notifyCapReached(bank, customerId, limit.most);
    }
  }
  bank.publish(customerId, 'UnlimitedCashbackUpdatedEvent', {});
}
