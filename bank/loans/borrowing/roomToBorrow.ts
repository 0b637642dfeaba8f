import { Decimal } from 'decimal.js';
import { findLiveCreditAccount, unusedLimitOf } from '../../credit/creditAccounts.ts';
import { declaredIncomeOf, MOST_WITHOUT_PROOF } from '../../credit/declaredIncome.ts';
import type { Bank } from '../../frame/bank.ts';
import { isOpen, type Loan, loansOf, monthlyTotalOf } from '../accounts/loans.ts';
import { applicationsOf, isLive } from '../personal/applications.ts';
import { priceLoan } from '../pricing/priceLoan.ts';

/** Of the income, for repayments here and elsewhere. */
export const SHARE_FOR_REPAYMENTS = 0.5;

/**
 * The income that counts for a loan: what is declared, as far as it needs no proof. More is known of whoever has a high
 * credit limit, since that is granted on an income of at least a third of it.
 */
export const monthlyIncomeOf = (bank: Bank, customerId: string): Decimal =>
  Decimal.max(
    Decimal.min(declaredIncomeOf(bank, bank.state.customers[customerId]) ?? 0, MOST_WITHOUT_PROOF),
    Decimal.div(findLiveCreditAccount(bank, customerId)?.creditLimit ?? 0, 3),
  ).floor();

/** What the customer has applied for, or been offered, and can still take without being asked for their income again. */
const promisedTo = (bank: Bank, customerId: string) =>
  applicationsOf(bank, customerId)
    .filter((application) => isLive(application) && application.status !== 'DRAFT')
    .filter(({ id }) => !bank.state.loans.some((loan) => loan.id === id))
    .map(({ loanType, principal, tenor, offer }) => offer?.pricing ?? priceLoan(loanType, principal, tenor));

/**
 * How much new money a customer can carry: what is left each month of the part of their income that may go into
 * repayments, and what is left of their credit limit. The `replaced` loans end with the new one.
 */
export function roomToBorrow(
  bank: Bank,
  customerId: string,
  { elsewhere, replaced = [] }: { elsewhere: Decimal; replaced?: readonly Loan[] },
) {
  const kept = loansOf(bank, customerId).filter((loan) => isOpen(loan) && !replaced.includes(loan));
  const repaid = monthlyTotalOf(kept).plus(elsewhere);
  const promised = Decimal.sum(0, ...promisedTo(bank, customerId).map((pricing) => pricing.monthlyRepaymentAmount));
  const monthly = monthlyIncomeOf(bank, customerId).times(SHARE_FOR_REPAYMENTS).minus(repaid).minus(promised);
  const line = findLiveCreditAccount(bank, customerId);
  return { kept, monthly: Decimal.max(monthly, 0), ofLimit: line ? unusedLimitOf(bank, line) : new Decimal(0) };
}
