import { Decimal } from 'decimal.js';
import { type Activity, type ActivityOf, activitiesOf, isKind } from '../../activities/activities.ts';
import { sum } from '../../activities/ledger.ts';
import { referenceNumberOf } from '../../activities/listing.ts';
import { refundsOf } from '../../cards/keptPurchases.ts';
import type { Wording } from '../../content/DomainContent.ts';
import { findLiveCreditAccount } from '../../credit/creditAccounts.ts';
import type { Bank } from '../../frame/bank.ts';
import { DAY, later } from '../../frame/time.ts';
import { isUndecided, loansOf } from '../accounts/loans.ts';
import { maySplit } from '../borrowing/mayBorrow.ts';
import { type Pricing, priceLoan } from '../pricing/priceLoan.ts';
import { flatRateOf, TARIFFS } from '../pricing/tariffs.ts';
import { unsplitDebtOf } from './splitDebt.ts';

const KINDS = [
  'ActivityMerchantCardTransaction',
  'ActivityLocalCashWithdrawal',
  'ActivityOverseasCashWithdrawal',
  'ActivityJetcoInterbankTransfer',
  'ActivityBillPaymentTransaction',
  'ActivityFpsPaymentTransaction',
  'ActivityInternalPaymentTransaction',
] as const;

/** Whatever the credit line can pay for. */
export type Purchase = ActivityOf<(typeof KINDS)[number]>;

export const isPurchase = (activity: Activity): activity is Purchase =>
  activity.movement === 'DEBIT' && KINDS.some((kind) => kind === activity.__typename);

const isByCard = isKind('ActivityMerchantCardTransaction');

export const DAYS_TO_SPLIT = 60;
const FREE_TENORS = [3, 6, 12];

const hasGone = ({ status }: Activity) => status === 'COMPLETED' || status === 'PENDING';

const isRefunded = (bank: Bank, { id }: Purchase) => refundsOf(bank, id).length > 0;

/** Neither fallen through nor returned, in part or as a whole. */
export const stands = (bank: Bank, purchase: Purchase) => hasGone(purchase) && !isRefunded(bank, purchase);

export const splitOf = (bank: Bank, { customerId, id }: Pick<Purchase, 'customerId' | 'id'>) =>
  loansOf(bank, customerId).find(({ status, transactionIds }) => status !== 'REJECTED' && transactionIds?.includes(id));

export const isInSplit = (bank: Bank, purchase: Purchase): boolean => splitOf(bank, purchase) !== undefined;

/** What its loan makes of a purchase, or else how it is marked. */
function markOf(bank: Bank, purchase: Purchase) {
  const loan = splitOf(bank, purchase);
  if (loan) return isUndecided(loan) ? 'PENDING_FOR_SPLIT_PURCHASE' : 'USED_FOR_SPLIT_PURCHASE';
  return isByCard(purchase) ? purchase.splitPurchaseEligibility : undefined;
}

/** A recent purchase on the line can be split while it is still owed. Any other only when it is marked so. */
export function splitEligibilityOf(bank: Bank, purchase: Purchase) {
  const { customerId, fromAccountId, amount, timestamp } = purchase;
  const mark = markOf(bank, purchase);
  if (mark && mark !== 'ELIGIBLE') return mark;

  const isRecent = later(timestamp, DAYS_TO_SPLIT * DAY) > bank.clock.now().toISOString();
  const line = findLiveCreditAccount(bank, customerId);
  const counts = isByCard(purchase) ? hasGone(purchase) : purchase.status === 'COMPLETED';
  if (!isRecent || !counts || !line || isRefunded(bank, purchase)) return undefined;
  // What another account has paid is lent anew.
  const isNewMoney = fromAccountId !== line.id;
  if (!maySplit(bank, customerId, { isNewMoney })) return undefined;
  if (isNewMoney) return mark;

  const isLargeEnough = new Decimal(amount).gte(TARIFFS.SPLIT_PURCHASE.minAmount);
  return isLargeEnough && unsplitDebtOf(bank, line).gte(amount) ? 'ELIGIBLE' : undefined;
}

export const eligiblePurchasesOf = (bank: Bank, customerId: string) =>
  activitiesOf(bank, customerId)
    .filter(isPurchase)
    .filter((purchase) => splitEligibilityOf(bank, purchase) === 'ELIGIBLE');

export const totalOf = (purchases: readonly Purchase[]) => sum(purchases.map(({ amount }) => amount));

const promotionOf = (purchase: Purchase) =>
  (isByCard(purchase) ? purchase.enrichment : undefined)
    ?.flatMap(({ fields }) => fields)
    .find(({ keyString }) => keyString === 'LOAN_PROMOTION')?.fieldValue;

/** Over the shorter tenors, what is under a promotion is free of interest, also beside other purchases. */
export function pricePurchases(purchases: readonly Purchase[], tenor: number): Pricing {
  const amount = totalOf(purchases);
  const isCharged = (purchase: Purchase) => !FREE_TENORS.includes(tenor) || !promotionOf(purchase);
  const share = totalOf(purchases.filter(isCharged)).div(amount);
  const rate = share.times(flatRateOf('SPLIT_PURCHASE', amount)).toDecimalPlaces(6, Decimal.ROUND_DOWN);
  const pricing = priceLoan('SPLIT_PURCHASE', amount, tenor, rate.toFixed());
  return share.isZero() ? { ...pricing, promotionId: purchases.map(promotionOf)[0] } : pricing;
}

function nameOf(purchase: Purchase): Wording {
  const alike = (name: string) => ({ en: name, zh: name });
  if (isByCard(purchase)) return alike(purchase.cleansedMerchant ?? purchase.merchant);
  if ('merchantName' in purchase) {
    return { en: purchase.merchantName, zh: purchase.merchantNameTC ?? purchase.merchantName };
  }
  // As the app's activities call it: only what the line paid out can be split.
  return 'counterPartyName' in purchase ? alike(purchase.counterPartyName) : { en: 'Cash advance', zh: '現金透支' };
}

export const logoOf = (purchase: Purchase) => ('merchantLogo' in purchase ? purchase.merchantLogo : undefined);

export const toEligiblePurchase = (purchase: Purchase) => ({
  transactionId: purchase.id,
  referenceNumber: referenceNumberOf(purchase),
  name: nameOf(purchase),
  amount: purchase.amount,
  currency: 'HKD' as const,
  category: purchase.category,
  merchantLogo: logoOf(purchase),
  timestamp: purchase.timestamp,
  settled: purchase.status === 'COMPLETED',
});
