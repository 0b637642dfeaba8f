import { Decimal } from 'decimal.js';
import { mainAccountOf } from '../accounts/accounts.ts';
import { type Activity, type ActivityOf, book, type Description, isKind, note } from '../activities/activities.ts';
import { BankAccounts, canAfford, type Transfer } from '../activities/ledger.ts';
import type { Wording } from '../content/DomainContent.ts';
import { type CreditAccount, findCreditAccount, isOnHold, maySpend, roomOn } from '../credit/creditAccounts.ts';
import { mayMoveMoney } from '../customer/mayMoveMoney.ts';
import type { Bank } from '../frame/bank.ts';
import { wantsCnpNotification } from '../notifications/cardNotPresent/preferences.ts';
import { type LimitCategory, remainingToday, spendLimits } from '../payments/limits/limits.ts';
import { membershipsOf } from '../rewards/memberships.ts';
import { type Card, findObstacle } from './cards.ts';
import { CARD_FEES, FOREIGN_PURCHASE_RATE } from './fees.ts';
import { keptPurchases } from './keptPurchases.ts';
import { MERCHANT_CATEGORIES, MERCHANT_LOGOS } from './merchantCategories.ts';
import { cardholderNameOf } from './nameOnCard.ts';
import { type DeclineReason, notifyDeclined, notifyRefunded, notifySpent, wordingOf } from './notifications.ts';

export const SPEND_KINDS = ['purchase', 'overseasPurchase', 'online', 'withdrawal', 'overseasWithdrawal'] as const;
export type SpendKind = (typeof SPEND_KINDS)[number];

/**
 * In Hong Kong dollars, with the fee of a purchase abroad. For cash, `merchant` is the machine's place. `leftOnCard` is
 * for a card with a limit of its own.
 */
type SpendOrder = {
  kind: SpendKind;
  amount: string;
  merchant: string;
  isAuthenticated?: boolean;
  leftOnCard?: Decimal;
};
export type SpendOutcome = { transactionId: string; declined?: DeclineReason };

/** `shortage` says why the account can’t pay. */
type Source = { accountId: string; isCredit: boolean; shortage?: DeclineReason };
export type Purchase = ActivityOf<'ActivityMerchantCardTransaction'>;

declare module '../frame/domain.ts' {
  interface Domain {
    /** Runs once when a card purchase is booked, at once or later: what earns the customer something listens here. */
    onPurchase?(bank: Bank, purchase: Purchase): void;
    /** The merchant has given back this much of a purchase. */
    onRefund?(bank: Bank, purchase: Purchase, amount: string): void;
  }
}

const isPurchase = isKind('ActivityMerchantCardTransaction');
const isCash = (kind: SpendKind) => kind === 'withdrawal' || kind === 'overseasWithdrawal';

function shortageOfLine(bank: Bank, line: CreditAccount, amount: string): DeclineReason | undefined {
  if (isOnHold(line)) return 'lineOnHold';
  if (!maySpend(line)) return 'lineClosing';
  return roomOn(bank, line).gte(amount) ? undefined : 'creditLimit';
}

function sourceOf(bank: Bank, { customerId, linkedAccountType, cardholderId }: Card, amount: string): Source {
  const { id } = mainAccountOf(bank, customerId);
  const main: Source = {
    accountId: id,
    isCredit: false,
    shortage: canAfford(bank, id, 'HKD', amount) ? undefined : 'funds',
  };
  const credit = linkedAccountType === 'CREDIT' ? findCreditAccount(bank, customerId) : undefined;
  if (!credit) return main;

  const shortage = shortageOfLine(bank, credit, amount);
  const mayFallBack = !cardholderId && bank.state.cardFallbacks[customerId];
  return shortage && mayFallBack ? main : { accountId: credit.id, isCredit: true, shortage };
}

/** The same whichever account the card spends from. A supplementary card has a limit of its own for purchases. */
function limitsThatCount({ cardholderId }: Card, kind: SpendKind): [LimitCategory, DeclineReason][] {
  const cash: [LimitCategory, DeclineReason] = ['atm', 'cashLimit'];
  if (kind === 'withdrawal') return [cash];
  if (kind === 'overseasWithdrawal') return [cash, ['atmOverseas', 'overseasCashLimit']];
  if (cardholderId) return [];
  const purchase: [LimitCategory, DeclineReason] = ['posEcomDebit', 'purchaseLimit'];
  return kind === 'online' ? [purchase, ['posEcomDebitNonRecurringCardNotPresent', 'onlineLimit']] : [purchase];
}

function findDecline(
  bank: Bank,
  card: Card,
  { kind, amount, leftOnCard }: SpendOrder,
  source: Source,
): DeclineReason | undefined {
  const obstacle = findObstacle(bank, card, { isOnline: kind === 'online' });
  if (obstacle) return obstacle;
  if (!mayMoveMoney(bank, card.customerId)) return 'detailsUnconfirmed';
  if (leftOnCard?.lt(amount)) return 'cardholderLimit';
  const exceeded = limitsThatCount(card, kind).filter(([limit]) =>
    remainingToday(bank, card.customerId, limit).lt(amount),
  );
  // Whoever raised only the first would be declined again.
  if (exceeded.length > 1) return isCash(kind) ? 'cashLimits' : 'purchaseLimits';
  return exceeded[0]?.[1] ?? source.shortage;
}

function describe({ customerId, cardholderId }: Card, { kind, merchant }: SpendOrder): Description {
  const debit = { customerId, movement: 'DEBIT' } as const;
  const cash = { ...debit, category: 'ATM', location: merchant };
  if (kind === 'withdrawal') return { ...cash, __typename: 'ActivityLocalCashWithdrawal' };
  if (kind === 'overseasWithdrawal') return { ...cash, __typename: 'ActivityOverseasCashWithdrawal' };
  return {
    ...debit,
    __typename: 'ActivityMerchantCardTransaction',
    category: MERCHANT_CATEGORIES.get(merchant) ?? 'Shopping',
    merchant: merchant.toUpperCase(),
    cleansedMerchant: merchant,
    merchantLogo: MERCHANT_LOGOS.get(merchant),
    cardholderId,
    crossBorderFeeRate: kind === 'overseasPurchase' ? FOREIGN_PURCHASE_RATE : undefined,
  };
}

export function announcePurchase(bank: Bank, activity: Activity): void {
  if (isPurchase(activity)) for (const domain of bank.domains) domain.onPurchase?.(bank, activity);
}

/** It shows in the history with its reason. */
const refuse = (bank: Bank, transfer: Transfer, description: Description, failureReason: Wording) =>
  note(bank, transfer, { ...description, failureReason }, 'REJECTED').originalId;

/** Members pay none. */
export const overseasWithdrawalFeeOf = (bank: Bank, customerId: string): string | undefined =>
  membershipsOf(bank, customerId).kivPlusPlan ? undefined : CARD_FEES.overseasWithdrawal;

/** The card is presented. A decline moves nothing, but shows in the history as well. */
export function spend(bank: Bank, card: Card, order: SpendOrder): SpendOutcome {
  const { kind, amount } = order;
  const fee = kind === 'overseasWithdrawal' ? overseasWithdrawalFeeOf(bank, card.customerId) : undefined;
  const source = sourceOf(bank, card, Decimal.add(amount, fee ?? 0).toFixed());
  const to = isCash(kind) ? BankAccounts.otherBanks : BankAccounts.merchants;
  const transfer = { from: source.accountId, to, unit: 'HKD', amount } as const;

  const declined = findDecline(bank, card, order, source);
  if (declined) {
    const transactionId = refuse(bank, transfer, describe(card, order), wordingOf(declined));
    notifyDeclined(bank, card, { ...order, transactionId }, declined);
    return { transactionId, declined };
  }

  const activity = book(bank, transfer, describe(card, order));
  const { id: relatedActivityId, originalId: transactionId } = activity;
  if (fee) {
    book(
      bank,
      { ...transfer, to: BankAccounts.fees, amount: fee },
      {
        __typename: 'ActivityFeeTransaction',
        customerId: card.customerId,
        movement: 'DEBIT',
        category: 'FeesCharges',
        activityFeeType: 'CASH_WITHDRAWAL',
        activityFeeOrigin: 'OVERSEAS',
        relatedActivityId,
      },
    );
  }
  const categories = limitsThatCount(card, kind).map(([limit]) => limit);
  spendLimits(bank, { id: transactionId, customerId: card.customerId, categories, amountInHkd: amount });
  if (kind !== 'online' || wantsCnpNotification(bank, card.customerId, order)) {
    notifySpent(bank, card, { ...order, transactionId });
  }
  announcePurchase(bank, activity);
  return { transactionId };
}

const LOOKED_UNUSUAL: Wording = {
  en: 'It looked unusual, so we stopped it.',
  zh: '因交易出現異常，我們已將其拒絕。',
};

/** The bank itself stops a payment, and tells the customer in its own way. It shows in the history as declined. */
export function stopPayment(bank: Bank, card: Card, order: SpendOrder): SpendOutcome {
  const from = sourceOf(bank, card, order.amount).accountId;
  const transfer = { from, to: BankAccounts.merchants, unit: 'HKD', amount: order.amount } as const;
  return { transactionId: refuse(bank, transfer, describe(card, order), LOOKED_UNUSUAL), declined: 'blocked' };
}

/** The newest purchase of which this much has not been given back yet. */
export const findRefundable = (bank: Bank, customerId: string, amount: string): Purchase | undefined =>
  keptPurchases(bank, customerId).findLast(({ kept }) => kept.gte(amount))?.purchase;

/** Goes to the account that paid, also while the card is locked. */
export function refund(
  bank: Bank,
  card: Card,
  purchase: Purchase,
  amount: string,
  tell: typeof notifyRefunded = notifyRefunded,
): SpendOutcome {
  const { id, customerId, cardholderId, category, merchant, cleansedMerchant, merchantLogo, crossBorderFeeRate } =
    purchase;
  const { originalId: transactionId } = book(
    bank,
    { from: BankAccounts.merchants, to: purchase.fromAccountId, unit: 'HKD', amount },
    {
      __typename: 'ActivityRefundCardTransaction',
      movement: 'CREDIT',
      relatedActivityId: id,
      customerId,
      cardholderId,
      category,
      merchant,
      cleansedMerchant,
      merchantLogo,
      crossBorderFeeRate,
    },
    'REFUNDED',
  );
  const cardholder = cardholderNameOf(bank, purchase);
  tell(bank, card, { transactionId, amount, merchant: cleansedMerchant ?? merchant, cardholder });
  for (const domain of bank.domains) domain.onRefund?.(bank, purchase, amount);
  return { transactionId };
}
