import { Decimal } from 'decimal.js';
import { mainAccountOf, milesAccountId } from '../../accounts/accounts.ts';
import { type Activity, activitiesOf, book, type Description, isKind } from '../../activities/activities.ts';
import { BankAccounts, balanceOf, decimalPlacesOf, sum, type Unit } from '../../activities/ledger.ts';
import type { Purchase } from '../../cards/spend.ts';
import { FOUNDING_MERCHANTS } from '../../content/posts/foundingMerchants.ts';
import type { Bank } from '../../frame/bank.ts';
import type { CvpProgramType } from '../../frame/schema.generated.ts';
import { dayOf, firstOfMonth } from '../../frame/time.ts';
import { membershipsOf } from '../memberships.ts';
import { notifyCapReached } from './notifications.ts';
import { hasUnlimitedCashback, unlimitedCashbackInfo } from './unlimitedCashback.ts';

const MILES_PER_DOLLAR = new Decimal('0.25');
const KIV_PLUS_FACTOR = 2;

/** Until unlimited cashback is unlocked, a month's purchases earn no more than this, in Hong Kong dollars. */
export const MONTHLY_CASHBACK_CAP = 200;

interface Earning {
  readonly unit: Unit;
  readonly accountId: string;
  readonly amount: string;
}

declare module '../../frame/domain.ts' {
  interface BankState {
    /** What each purchase has earned, by the id of its record. A refund takes its share back. */
    cardEarnings: Record<string, Earning>;
  }
}

/** For each Hong Kong dollar spent. */
export function rewardRateOf(bank: Bank, customerId: string, programme: CvpProgramType): Decimal {
  const rate =
    programme === 'CASHBACK'
      ? unlimitedCashbackInfo(bank, customerId).availableCashback.cashbackRate
      : MILES_PER_DOLLAR;
  return membershipsOf(bank, customerId).kivPlusPlan ? rate.times(KIV_PLUS_FACTOR) : rate;
}

const isCashback = isKind('ActivityCashback');
const hasNoCap = ({ merchant, cleansedMerchant = merchant }: Purchase) =>
  FOUNDING_MERCHANTS.some(({ tiers, title }) => tiers?.includes('Unlimited') && title.en === cleansedMerchant);
const isCapped = (purchase: Purchase) => !hasNoCap(purchase);

function leftUnderCap(bank: Bank, customerId: string): Decimal {
  const month = firstOfMonth(bank.clock.today());
  const activities = activitiesOf(bank, customerId).filter(({ timestamp }) => dayOf(timestamp) >= month);
  const capped = new Set(
    activities
      .filter(isKind('ActivityMerchantCardTransaction'))
      .filter(isCapped)
      .map(({ id }) => id),
  );
  const earned = activities
    .filter(isCashback)
    .filter(
      ({ cashbackType, relatedActivityId = '' }) =>
        cashbackType === 'STANDARD_CASHBACK' && capped.has(relatedActivityId),
    );
  return Decimal.max(sum([MONTHLY_CASHBACK_CAP, ...earned.map(({ amount }) => `-${amount}`)]), 0);
}

function amountOf(bank: Bank, purchase: Purchase, programme: CvpProgramType, unit: Unit): Decimal {
  const { customerId, amount } = purchase;
  const earned = rewardRateOf(bank, customerId, programme)
    .times(amount)
    .toDecimalPlaces(decimalPlacesOf(unit), Decimal.ROUND_DOWN);
  const hasCap = programme === 'CASHBACK' && isCapped(purchase) && !hasUnlimitedCashback(bank, customerId);
  return hasCap ? Decimal.min(earned, leftUnderCap(bank, customerId)) : earned;
}

function describe({ customerId, id }: Activity, unit: Unit, movement: 'CREDIT' | 'DEBIT'): Description {
  if (unit === 'ZEPHYR') {
    const kind = { __typename: 'ActivityUnifiedTransaction', transactionType: 'LOYALTY_REWARD' } as const;
    return { ...kind, customerId, category: 'Zephyr', movement };
  }
  const cashbackType = movement === 'CREDIT' ? 'STANDARD_CASHBACK' : 'CASHBACK_CLAWBACK';
  return {
    __typename: 'ActivityCashback',
    cashbackType,
    relatedActivityId: id,
    customerId,
    category: 'Cashback',
    movement,
  };
}

export function earnOnPurchase(bank: Bank, purchase: Purchase): void {
  const { customerId } = purchase;
  const { programme } = membershipsOf(bank, customerId);
  if (!programme) return;

  const [unit, accountId] =
    programme === 'CASHBACK'
      ? (['HKD', mainAccountOf(bank, customerId).id] as const)
      : (['ZEPHYR', milesAccountId(customerId)] as const);
  const amount = amountOf(bank, purchase, programme, unit).toFixed();
  if (Number(amount) > 0) {
    book(bank, { from: BankAccounts.rewards, to: accountId, unit, amount }, describe(purchase, unit, 'CREDIT'));
    bank.state.cardEarnings[purchase.id] = { unit, accountId, amount };
    const hasCap = programme === 'CASHBACK' && isCapped(purchase) && !hasUnlimitedCashback(bank, customerId);
    if (hasCap && leftUnderCap(bank, customerId).isZero()) notifyCapReached(bank, customerId, MONTHLY_CASHBACK_CAP);
  }
  bank.publish(customerId, 'UnlimitedCashbackUpdatedEvent', {});
}

/** Never more than is there. */
export function takeBackOnRefund(bank: Bank, purchase: Purchase, refunded: string): void {
  const earning = bank.state.cardEarnings[purchase.id];
  if (!earning) return;
  const { unit, accountId } = earning;
  const share = Decimal.mul(earning.amount, refunded)
    .dividedBy(purchase.amount)
    .toDecimalPlaces(decimalPlacesOf(unit), Decimal.ROUND_DOWN);
  const amount = Decimal.min(share, balanceOf(bank, accountId, unit));
  if (amount.lte(0)) return;
  book(bank, { from: accountId, to: BankAccounts.rewards, unit, amount }, describe(purchase, unit, 'DEBIT'));
}
