import { Decimal } from 'decimal.js';
import { mainAccountOf, milesAccountId, pointsAccountId } from '../accounts/accounts.ts';
import { type Activity, type ActivityOf, book, type Description } from '../activities/activities.ts';
import { BankAccounts, balanceOf, decimalPlacesOf, lastMovementAt, sum, type Unit } from '../activities/ledger.ts';
import { keptPurchases } from '../cards/keptPurchases.ts';
import type { Purchase } from '../cards/spend.ts';
import type { Wording } from '../content/DomainContent.ts';
import { findLiveCreditAccount, roomOn } from '../credit/creditAccounts.ts';
import { isClosed } from '../customer/mayMoveMoney.ts';
import { printedMoney } from '../documents/printed.ts';
import type { Bank } from '../frame/bank.ts';
import type { DueWork } from '../frame/domain.ts';
import type { Requirement } from '../offboarding/DomainClosure.ts';

const SOURCES = {
  cashback: { unit: 'HKD', category: 'Cashback' },
  miles: { unit: 'ZEPHYR', category: 'Zephyr' },
  points: { unit: 'LUMEN_POINTS', category: 'LumenPoints' },
  /** What a partner or the card scheme adds. */
  partner: { unit: 'HKD', category: 'Promotions' },
  kivPicks: { unit: 'HKD', category: 'Promotions' },
} as const satisfies Record<string, { unit: Unit; category: string }>;

type Source = keyof typeof SOURCES;

/** What several purchases earn together at most. */
interface Limit {
  /** Unique among all customers. */
  readonly name: string;
  readonly most: Decimal.Value;
}

interface Earning {
  readonly source: Source;
  readonly unit: Unit;
  readonly accountId: string;
  readonly amount: string;
  /** Without the limit, and not rounded. */
  readonly full: string;
  readonly limit?: Limit;
  /** The part of the purchase that it was paid for: some may have been refunded by then. */
  readonly paidFor: string;
  /** Below zero for what the limit had kept from it, and a refund of another purchase has made room for. */
  takenBack: string;
}

/** One that had come back to the customer, and is due again. */
type WaivedFee = Pick<ActivityOf<'ActivityFeeTransaction'>, 'activityFeeType' | 'activityFeeOrigin'>;

interface OwedEarning {
  readonly customerId: string;
  readonly purchaseId?: string;
  readonly source: Source;
  readonly accountId: string;
  readonly waivedFee?: WaivedFee;
  amount: string;
}

declare module '../frame/domain.ts' {
  interface BankState {
    /** What each purchase has earned, by the id of its record. */
    cardEarnings: Record<string, Earning[]>;
    /** What customers have to give back after refunds, and did not have at that moment. */
    owedEarnings: OwedEarning[];
  }
}

/** `amount` is what has been kept of the purchase by now. */
type Bought = Pick<Purchase, 'id' | 'customerId'> & { amount: Decimal.Value };

const earningsOf = ({ state }: Bank, purchaseId: string) => state.cardEarnings[purchaseId] ?? [];

function accountFor(bank: Bank, customerId: string, unit: Unit): string {
  if (unit === 'ZEPHYR') return milesAccountId(customerId);
  return unit === 'LUMEN_POINTS' ? pointsAccountId(customerId) : mainAccountOf(bank, customerId).id;
}

function describe(
  { id, customerId }: { id?: string; customerId: string },
  source: Source,
  movement: 'CREDIT' | 'DEBIT',
): Description {
  const { unit, category } = SOURCES[source];
  const record = { customerId, category, movement };
  if (unit !== 'HKD') return { ...record, __typename: 'ActivityUnifiedTransaction', transactionType: 'LOYALTY_REWARD' };
  const cashbackType = movement === 'CREDIT' ? 'STANDARD_CASHBACK' : 'CASHBACK_CLAWBACK';
  return { ...record, __typename: 'ActivityCashback', cashbackType, relatedActivityId: id };
}

export const roundDown = (amount: Decimal, source: Source): Decimal =>
  amount.toDecimalPlaces(decimalPlacesOf(SOURCES[source].unit), Decimal.ROUND_DOWN);

const hasLeft = (earnings: readonly Earning[]): Decimal =>
  sum(earnings.map(({ amount, takenBack }) => Decimal.sub(amount, takenBack)));

const earningsUnder = ({ state }: Bank, name: string) =>
  Object.entries(state.cardEarnings).flatMap(([purchaseId, earnings]) =>
    earnings.filter(({ limit }) => limit?.name === name).map((earning) => ({ purchaseId, earning })),
  );

export const earnedUnder = (bank: Bank, name: string): Decimal =>
  hasLeft(earningsUnder(bank, name).map(({ earning }) => earning));

/** Nothing is booked for less than the smallest unit. */
export function payEarning(
  bank: Bank,
  bought: Bought,
  source: Source,
  full: Decimal,
  limit?: Limit,
  /** Of a merchant, by which the customer knows what paid it. */
  offer?: Wording,
): Activity | undefined {
  const { unit } = SOURCES[source];
  const room = limit ? Decimal.max(Decimal.sub(limit.most, earnedUnder(bank, limit.name)), 0) : full;
  const amount = roundDown(Decimal.min(full, room), source).toFixed();
  const accountId = accountFor(bank, bought.customerId, unit);
  const paidFor = new Decimal(bought.amount).toFixed();
  const earning: Earning = { source, unit, accountId, amount, full: full.toFixed(), limit, paidFor, takenBack: '0' };
  bank.state.cardEarnings[bought.id] = [...earningsOf(bank, bought.id), earning];
  if (Number(amount) <= 0) return undefined;
  const description = describe(bought, source, 'CREDIT');
  return book(
    bank,
    { from: BankAccounts.rewards, to: accountId, unit, amount },
    description.__typename === 'ActivityCashback' ? { ...description, offer } : description,
  );
}

/** What a purchase has earned from a source and still has. */
export const earnedFrom = (bank: Bank, purchaseId: string, source: Source): Decimal =>
  hasLeft(earningsOf(bank, purchaseId).filter((earning) => earning.source === source));

function collectable(bank: Bank, { customerId, accountId, source, amount }: OwedEarning): Decimal {
  const line = findLiveCreditAccount(bank, customerId);
  const has = line?.id === accountId ? roomOn(bank, line) : balanceOf(bank, accountId, SOURCES[source].unit);
  return Decimal.min(amount, has);
}

function describeReturn({ customerId, purchaseId, source, waivedFee }: OwedEarning): Description {
  if (!waivedFee) return describe({ id: purchaseId, customerId }, source, 'DEBIT');
  return {
    __typename: 'ActivityFeeTransaction',
    customerId,
    category: 'FeesCharges',
    movement: 'DEBIT',
    ...waivedFee,
  };
}

function collect(bank: Bank, owed: OwedEarning): void {
  const { source, accountId, waivedFee } = owed;
  const amount = collectable(bank, owed);
  if (amount.gt(0)) {
    const to = waivedFee ? BankAccounts.fees : BankAccounts.rewards;
    book(bank, { from: accountId, to, unit: SOURCES[source].unit, amount }, describeReturn(owed));
  }
  owed.amount = Decimal.sub(owed.amount, amount).toFixed();
  if (Number(owed.amount) === 0) bank.state.owedEarnings = bank.state.owedEarnings.filter((each) => each !== owed);
}

/** Whoever has left keeps what they took along: a refund goes back to the merchant whole. */
function takeBack(bank: Bank, owed: OwedEarning): void {
  if (isClosed(bank, owed.customerId)) return;
  bank.state.owedEarnings.push(owed);
  collect(bank, owed);
}

export function* dueEarnings(bank: Bank): Iterable<DueWork> {
  for (const owed of bank.state.owedEarnings) {
    const at = lastMovementAt(bank, owed.accountId, SOURCES[owed.source].unit);
    if (at && collectable(bank, owed).gt(0)) yield { at, run: () => collect(bank, owed) };
  }
}

/** Money can be topped up before an account is closed. Miles and points cannot, and are let go. */
export function earningRequirements({ state }: Bank, customerId: string): Requirement[] {
  const owed = state.owedEarnings.filter(
    (each) => each.customerId === customerId && SOURCES[each.source].unit === 'HKD',
  );
  if (owed.length === 0) return [];
  const money = printedMoney(sum(owed.map(({ amount }) => amount)), 'HKD');
  return [
    {
      key: 'owedCashback',
      section: 'MONEY',
      title: { en: 'Return rewards on refunded purchases', zh: '退回已退款消費的獎賞' },
      advice: {
        en: `You owe ${money}. Add it to your main account, and we’ll collect it.`,
        zh: `你尚欠 ${money}。請將款項存入主要戶口，我們會自動扣除。`,
      },
      destination: 'ACCOUNTS',
      isDone: false,
    },
  ];
}

export function forgetOwedEarnings({ state }: Bank, customerId: string): void {
  state.owedEarnings = state.owedEarnings.filter((owed) => owed.customerId !== customerId);
}

/**
 * After a refund the customer keeps what the purchases that stay would have earned, so that one which had found a limit
 * reached now counts, and has its share. What is not there is owed, and taken as soon as it is.
 */
export function takeBackOnRefund(bank: Bank, purchase: Purchase): void {
  const kept = new Map(keptPurchases(bank, purchase.customerId).map((each) => [each.purchase.id, each.kept]));
  for (const own of earningsOf(bank, purchase.id)) {
    const { source, accountId, limit } = own;
    const all = limit ? earningsUnder(bank, limit.name) : [{ purchaseId: purchase.id, earning: own }];
    let deserved = new Decimal(0);
    const shares = all.map(({ purchaseId, earning }) => {
      const { full, paidFor } = earning;
      const part = roundDown(Decimal.mul(full, kept.get(purchaseId) ?? 0).dividedBy(paidFor), source);
      const share = Decimal.min(part, Decimal.sub(limit?.most ?? Number.POSITIVE_INFINITY, deserved));
      deserved = deserved.plus(share);
      return { earning, share };
    });
    const amount = hasLeft(all.map(({ earning }) => earning)).minus(deserved);
    if (amount.lt(0)) continue;
    for (const { earning, share } of shares) earning.takenBack = Decimal.sub(earning.amount, share).toFixed();
    const { id: purchaseId, customerId } = purchase;
    if (amount.gt(0)) takeBack(bank, { customerId, purchaseId, source, accountId, amount: amount.toFixed() });
  }
}

interface Reward {
  readonly customerId: string;
  readonly accountId: string;
  readonly unit: 'HKD' | 'ZEPHYR';
  readonly amount: string;
  /** The purchase behind it, if it is the customer's own. */
  readonly purchaseId?: string;
  readonly waivedFee?: WaivedFee;
}

/** For what is earned as a whole, and undone by a refund. It can be earned again. */
export function takeBackWhole(bank: Bank, { unit, ...reward }: Reward): void {
  takeBack(bank, { ...reward, source: unit === 'HKD' ? 'partner' : 'miles' });
}
