import { isDeepStrictEqual } from 'node:util';
import { Decimal } from 'decimal.js';
import { post, sum } from '../../activities/ledger.ts';
import { customerFlags } from '../../base/flags.ts';
import { BankError, forbidden } from '../../frame/BankError.ts';
import type { Bank } from '../../frame/bank.ts';
import type { Context, DueWork } from '../../frame/domain.ts';
import type { CashLoanApplicationInput } from '../../frame/schema.generated.ts';
import { disburse } from '../accounts/bookings.ts';
import { closeLoan } from '../accounts/closeLoan.ts';
import type { ConfirmLoan } from '../accounts/confirmLoan.ts';
import { decideLoan, receiveApplication } from '../accounts/decisions.ts';
import { bookEarlyRepayment } from '../accounts/earlyRepayment.ts';
import type { LoanKindRules } from '../accounts/kinds.ts';
import {
  isActive,
  isUndecided,
  type Loan,
  type LoanOrder,
  loanAccountId,
  outstandingPrincipalOf,
  ownLoan,
} from '../accounts/loans.ts';
import { loansToTopUp, notAvailable } from '../borrowing/mayBorrow.ts';
import { checkReviewedPricing, outsideTariff, type Pricing, priceChanged } from '../pricing/priceLoan.ts';
import { refinanceLess } from '../pricing/refinanceLess.ts';
import { type Borrower, borrowerOf, debtStatusOf } from './borrowers.ts';
import { affordableOver, type Capacity, capacityOf } from './capacity.ts';
import { checkApplicationOnLine } from './eligibility.ts';
import { endOffersWith, makeCounterOffer, offersOf } from './offers.ts';
import { payRebate, priceCashLoan } from './rebates.ts';
import { submitOnLine } from './submitOnLine.ts';

type Kind = 'CASH' | 'TOP_UP';

/** The part of the loan that the boost has to carry. Its first use needs the customer's word. */
function aboveLineOf(borrower: Borrower, capacity: Capacity, pricing: Pricing, input: CashLoanApplicationInput) {
  const excess = Decimal.sub(pricing.totalRepaymentAmount, capacity.maxTotalRepaymentWithoutBoost);
  if (excess.lte(0)) return undefined;
  if (borrower.boost !== 'ACTIVATED' && !input.activateAdditionalCredit) {
    throw new BankError('ERR_LOC_201_001', 'The loan needs a credit boost, and none is active.');
  }
  return Decimal.min(excess, input.amount).toFixed();
}

function mostOver(bank: Bank, customerId: string, kind: Kind, capacity: Capacity, tenor: number): Decimal.Value {
  if (customerFlags(bank, customerId).cash_loan_max_amount_per_tenor) {
    return capacity.loanAmounts.find((entry) => entry.tenor === tenor)?.maxLoanAmountCanBorrow ?? 0;
  }
  // Without the list, whose amounts are round, the app goes by the monthly repayment.
  return Decimal.min(capacity.maxAmountToBorrowWithBoost, affordableOver(kind, capacity.maxMonthlyRepayment, tenor));
}

function apply(
  bank: Bank,
  customerId: string,
  kind: Kind,
  input: CashLoanApplicationInput,
  confirm: ConfirmLoan,
): Loan {
  const { amount, tenor, loanOfferId } = input;
  const name = input.loanName.trim();
  const replaced = kind === 'TOP_UP' ? loansToTopUp(bank, customerId) : [];
  const line = checkApplicationOnLine(bank, customerId, kind, input);
  const borrower = borrowerOf(bank, customerId);
  const isKnown = debtStatusOf(bank, customerId) === 'VALID' && !borrower.isEmploymentOutdated;
  if (!isKnown) throw notAvailable();
  if (loanOfferId && !offersOf(bank, customerId).some(({ id }) => id === loanOfferId)) throw forbidden('offer');

  const pricing = priceCashLoan(bank, customerId, { kind, amount, tenor });
  checkReviewedPricing(input.pricing, pricing);
  const replacedIds = new Set(replaced.map(({ id }) => id));
  if (input.replacedLoanIds && !isDeepStrictEqual(new Set(input.replacedLoanIds), replacedIds)) throw priceChanged();

  const refinanced = sum(replaced.map(outstandingPrincipalOf));
  const capacity = capacityOf(bank, line, kind, replaced);
  const most = mostOver(bank, customerId, kind, capacity, tenor);
  if (amount.gt(most) || amount.minus(refinanced).lt(capacity.minAmount)) throw outsideTariff();

  const order: LoanOrder = {
    customerId,
    kind,
    name,
    pricing,
    principal: amount.toFixed(),
    creditAccountId: line.id,
    requestId: input.requestId,
    purpose: input.loanPurpose,
    loanOfferId: loanOfferId ?? undefined,
    aboveLine: aboveLineOf(borrower, capacity, pricing, input),
    refinanced: refinanced.toFixed(),
    replacedLoans: replaced.map((loan) => ({
      id: loan.id,
      name: loan.name,
      outstandingPrincipal: outstandingPrincipalOf(loan).toFixed(),
    })),
  };
  return receiveApplication(bank, order, confirm);
}

export const submitCashLoan = (context: Context, kind: Kind, input: CashLoanApplicationInput) =>
  submitOnLine(context, kind, input.requestId, (bank, customerId, confirm) =>
    apply(bank, customerId, kind, input, confirm),
  );

export const replacedBy = (bank: Bank, { customerId, replacedLoans = [] }: Loan) =>
  replacedLoans.map(({ id }) => ownLoan(bank, customerId, id));

/** The instalments that were paid while it waited are not paid out again: that would go beyond the limit. */
const fitToOldLoans = (bank: Bank, topUp: Loan) =>
  refinanceLess(topUp, sum(replacedBy(bank, topUp).map(outstandingPrincipalOf)));

/** The new loan pays the principal of the old ones; their interest and fees go onto the line. */
function payOutTopUp(bank: Bank, topUp: Loan) {
  const { creditAccountId = '' } = topUp;
  const old = replacedBy(bank, topUp).filter(isActive);
  topUp.replacedLoans = old.map((loan) => {
    const paidPrincipal = outstandingPrincipalOf(loan);
    post(bank, { from: loanAccountId(topUp), to: loanAccountId(loan), unit: 'HKD', amount: paidPrincipal });
    bookEarlyRepayment(bank, loan, creditAccountId, { paidPrincipal });
    closeLoan(bank, loan);
    return { id: loan.id, name: loan.name, outstandingPrincipal: paidPrincipal.toFixed() };
  });
  const paidOff = sum(topUp.replacedLoans.map(({ outstandingPrincipal }) => outstandingPrincipal));
  disburse(bank, topUp, Decimal.sub(topUp.principal, paidOff));
}

/** Repaid early, or called in: the schedule has not run to its end. */
const hasEndedEarly = (loan: Loan) => !isActive(loan) && loan.instalments.some(({ isCharged }) => !isCharged);

/** A top-up lapses when a loan that it was to pay off ends first: it would lend more than was checked. */
export function* dueLapsedTopUps(bank: Bank): Iterable<DueWork> {
  for (const topUp of bank.state.loans) {
    if (topUp.kind !== 'TOP_UP' || !isUndecided(topUp)) continue;
    if (!replacedBy(bank, topUp).some(hasEndedEarly)) continue;
    yield { at: topUp.createdAt, run: () => decideLoan(bank, topUp, { outcome: 'REJECT', reason: 'EXPIRED' }) };
  }
}

function onDecided(bank: Bank, loan: Loan) {
  if (loan.kind === 'CASH' && loan.rejectionReason === 'FICO_SOFT_REJECT') makeCounterOffer(bank, loan);
  if (!isActive(loan)) return;
  if (loan.aboveLine) borrowerOf(bank, loan.customerId).boost = 'ACTIVATED';
  payRebate(bank, loan);
  endOffersWith(bank, loan);
}

export const cashLoanKinds: Record<Kind, LoanKindRules> = {
  CASH: { onDecided },
  TOP_UP: { fit: fitToOldLoans, onDecided, payOut: payOutTopUp },
};
