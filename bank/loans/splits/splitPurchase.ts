import { Decimal } from 'decimal.js';
import { restate } from '../../activities/activities.ts';
import { type CreditAccount, unusedLimitOf } from '../../credit/creditAccounts.ts';
import { BankError, forbidden, invalidInput } from '../../frame/BankError.ts';
import type { Bank } from '../../frame/bank.ts';
import type { DueWork } from '../../frame/domain.ts';
import type { SplitPurchaseApplicationInput } from '../../frame/schema.generated.ts';
import type { ConfirmLoan } from '../accounts/confirmLoan.ts';
import { decideLoan, receiveApplication } from '../accounts/decisions.ts';
import { isUndecided, type Loan } from '../accounts/loans.ts';
import { grantAfterWaiting } from '../borrowing/grantAfterWaiting.ts';
import { checkApplicationOnLine } from '../card/eligibility.ts';
import { checkReviewedPricing, outsideTariff } from '../pricing/priceLoan.ts';
import { isPurchase, logoOf, type Purchase, pricePurchases, splitEligibilityOf, stands, totalOf } from './purchases.ts';
import { unsplitDebtOf } from './splitDebt.ts';

declare module '../accounts/loans.ts' {
  interface LoanOrder {
    /** The activities of the purchases that are split. */
    transactionIds?: string[];
    /** When the last of those that are still pending is to settle. */
    settlesAt?: string;
  }
}

const notSplittable = () =>
  new BankError('ERR_LOC_102_005', 'A purchase was returned, repaid or split, or is too long ago.');

const purchasesWith = (bank: Bank, ids: readonly string[] = []) =>
  bank.state.activities.filter(isPurchase).filter(({ id }) => ids.includes(id));

export function ownPurchases(bank: Bank, customerId: string, ids: readonly string[]): Purchase[] {
  if (ids.length === 0) throw invalidInput('No purchase is chosen.');
  const purchases = purchasesWith(bank, ids).filter((purchase) => purchase.customerId === customerId);
  if (purchases.length !== ids.length) throw forbidden('purchase');
  return purchases;
}

const onLine = (line: CreditAccount, purchases: readonly Purchase[]) =>
  totalOf(purchases.filter(({ fromAccountId }) => fromAccountId === line.id));

/** What the line paid is split out of its debt; what the main account paid is lent anew. */
export const roomToSplit = (bank: Bank, line: CreditAccount) => ({
  maxOnLine: unsplitDebtOf(bank, line),
  maxPaidBack: Decimal.max(unusedLimitOf(bank, line), 0),
});

function fitInto({ maxOnLine, maxPaidBack }: ReturnType<typeof roomToSplit>, line: CreditAccount, all: Purchase[]) {
  const debt = onLine(line, all);
  return debt.lte(maxOnLine) && totalOf(all).minus(debt).lte(maxPaidBack);
}

/** Purchases that one loan can split together, as many as there is room for. */
export function splittableTogether(bank: Bank, line: CreditAccount, purchases: readonly Purchase[]): Purchase[] {
  const room = roomToSplit(bank, line);
  const chosen: Purchase[] = [];
  for (const purchase of purchases) {
    if (fitInto(room, line, [...chosen, purchase])) chosen.push(purchase);
  }
  return chosen;
}

/** Has the app read the purchases again, which show what has become of their loan. */
export function restatePurchases(bank: Bank, loan: Loan): void {
  for (const purchase of purchasesWith(bank, loan.transactionIds)) restate(bank, purchase, purchase.status);
}

export function splitPurchases(
  bank: Bank,
  customerId: string,
  input: SplitPurchaseApplicationInput,
  confirm: ConfirmLoan,
  requestId?: string,
): Loan {
  const purchases = ownPurchases(bank, customerId, input.transactionIds);
  const transactionIds = purchases.map(({ id }) => id);

  const line = checkApplicationOnLine(bank, customerId, 'SPLIT_PURCHASE', input);
  const areEligible = purchases.every((purchase) => splitEligibilityOf(bank, purchase) === 'ELIGIBLE');
  if (!areEligible) throw notSplittable();
  if (!fitInto(roomToSplit(bank, line), line, purchases)) throw outsideTariff();
  const pricing = pricePurchases(purchases, input.tenor);
  checkReviewedPricing(input.pricing, pricing);

  const only = purchases.length === 1 ? purchases[0] : undefined;
  return receiveApplication(
    bank,
    {
      customerId,
      kind: 'SPLIT_PURCHASE',
      name: input.loanName.trim(),
      principal: totalOf(purchases).toFixed(),
      refinanced: onLine(line, purchases).toFixed(),
      creditAccountId: line.id,
      category: only?.category,
      merchantLogo: only && logoOf(only),
      pricing,
      requestId,
      transactionIds,
      settlesAt: purchases
        .flatMap(({ hold }) => hold?.settlesAt ?? [])
        .sort()
        .at(-1),
    },
    confirm,
    purchases.some(({ status }) => status === 'PENDING') ? { outcome: 'AWAIT_SETTLEMENT' } : undefined,
  );
}

/** A loan that waits for its purchases starts when they have settled. Without one of them, none is granted. */
export function* dueSettledSplits(bank: Bank): Iterable<DueWork> {
  for (const loan of bank.state.loans) {
    if (!isUndecided(loan) || !loan.transactionIds) continue;
    const purchases = purchasesWith(bank, loan.transactionIds);
    const hasAll = purchases.every((purchase) => stands(bank, purchase));
    const isSettled = purchases.every(({ status }) => status !== 'PENDING');
    if (hasAll && !(isSettled && loan.status === 'PENDING_TRANSACTION_SETTLED')) continue;
    yield {
      at: (hasAll && loan.settlesAt) || loan.createdAt,
      run: () =>
        hasAll ? grantAfterWaiting(bank, loan) : decideLoan(bank, loan, { outcome: 'REJECT', reason: 'EXPIRED' }),
    };
  }
}
