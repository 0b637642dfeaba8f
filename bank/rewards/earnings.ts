import { Decimal } from 'decimal.js';
import { mainAccountOf, milesAccountId, pointsAccountId } from '../accounts/accounts.ts';
import { type Activity, book, type Description } from '../activities/activities.ts';
import { BankAccounts, balanceOf, decimalPlacesOf, sum, type Unit } from '../activities/ledger.ts';
import { keptOf } from '../cards/keptPurchases.ts';
import type { Purchase } from '../cards/spend.ts';
import type { Bank } from '../frame/bank.ts';

const SOURCES = {
  cashback: { unit: 'HKD', category: 'Cashback' },
  miles: { unit: 'ZEPHYR', category: 'Zephyr' },
  points: { unit: 'LUMEN_POINTS', category: 'LumenPoints' },
  /** What a partner or the card scheme adds. */
  partner: { unit: 'HKD', category: 'Promotions' },
  kivPicks: { unit: 'HKD', category: 'Promotions' },
} as const satisfies Record<string, { unit: Unit; category: string }>;

type Source = keyof typeof SOURCES;

interface Earning {
  readonly source: Source;
  readonly unit: Unit;
  readonly accountId: string;
  readonly amount: string;
  /** The part of the purchase that it was paid for: some may have been refunded by then. */
  readonly paidFor: string;
  takenBack: string;
}

declare module '../frame/domain.ts' {
  interface BankState {
    /** What each purchase has earned, by the id of its record. */
    cardEarnings: Record<string, Earning[]>;
  }
}

/** `amount` is what has been kept of the purchase by now. */
type Bought = Pick<Purchase, 'id' | 'customerId'> & { amount: Decimal.Value };

const earningsOf = ({ state }: Bank, purchaseId: string) => state.cardEarnings[purchaseId] ?? [];

function accountFor(bank: Bank, customerId: string, unit: Unit): string {
  if (unit === 'ZEPHYR') return milesAccountId(customerId);
  return unit === 'LUMEN_POINTS' ? pointsAccountId(customerId) : mainAccountOf(bank, customerId).id;
}

function describe({ id, customerId }: Bought, source: Source, movement: 'CREDIT' | 'DEBIT'): Description {
  const { unit, category } = SOURCES[source];
  const record = { customerId, category, movement };
  if (unit !== 'HKD') return { ...record, __typename: 'ActivityUnifiedTransaction', transactionType: 'LOYALTY_REWARD' };
  const cashbackType = movement === 'CREDIT' ? 'STANDARD_CASHBACK' : 'CASHBACK_CLAWBACK';
  return { ...record, __typename: 'ActivityCashback', cashbackType, relatedActivityId: id };
}

export const roundDown = (amount: Decimal, source: Source): Decimal =>
  amount.toDecimalPlaces(decimalPlacesOf(SOURCES[source].unit), Decimal.ROUND_DOWN);

/** Nothing is booked for less than the smallest unit. */
export function payEarning(bank: Bank, bought: Bought, source: Source, reward: Decimal): Activity | undefined {
  const { unit } = SOURCES[source];
  const amount = roundDown(reward, source).toFixed();
  if (Number(amount) <= 0) return undefined;
  const accountId = accountFor(bank, bought.customerId, unit);
  const paidFor = new Decimal(bought.amount).toFixed();
  const earning: Earning = { source, unit, accountId, amount, paidFor, takenBack: '0' };
  bank.state.cardEarnings[bought.id] = [...earningsOf(bank, bought.id), earning];
  return book(bank, { from: BankAccounts.rewards, to: accountId, unit, amount }, describe(bought, source, 'CREDIT'));
}

/** What a purchase has earned from a source and still has. */
export const earnedFrom = (bank: Bank, purchaseId: string, source: Source): Decimal =>
  sum(
    earningsOf(bank, purchaseId)
      .filter((earning) => earning.source === source)
      .map(({ amount, takenBack }) => Decimal.sub(amount, takenBack)),
  );

/** A refund takes its share of everything that the purchase has earned, and never more than is there. */
export function takeBackOnRefund(bank: Bank, purchase: Purchase): void {
  const kept = keptOf(bank, purchase.customerId, purchase.id);
  for (const earning of earningsOf(bank, purchase.id)) {
    const { source, unit, accountId, paidFor, takenBack } = earning;
    const share = roundDown(Decimal.sub(paidFor, kept).times(earning.amount).dividedBy(paidFor), source);
    const amount = Decimal.min(share.minus(takenBack), balanceOf(bank, accountId, unit));
    if (amount.lte(0)) continue;
    earning.takenBack = amount.plus(takenBack).toFixed();
    book(bank, { from: accountId, to: BankAccounts.rewards, unit, amount }, describe(purchase, source, 'DEBIT'));
  }
}
