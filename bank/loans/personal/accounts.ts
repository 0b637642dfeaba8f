import { mainAccountOf } from '../../accounts/accounts.ts';
import { balanceOf, sum } from '../../activities/ledger.ts';
import { currentCustomer } from '../../customer/customer.ts';
import { forbidden } from '../../frame/BankError.ts';
import type { Bank } from '../../frame/bank.ts';
import type { Context } from '../../frame/domain.ts';
import { referenceNumberOf } from '../accounts/agreement.ts';
import { personalStatusOf, toLoanInstalment } from '../accounts/answers.ts';
import { earlyRepaymentQuoteOf, isInCoolingOff, mayRepayEarly, savingOf } from '../accounts/earlyRepayment.ts';
import { PERSONAL_KINDS } from '../accounts/kinds.ts';
import {
  isActive,
  isOnLine,
  type Loan,
  nextInstalmentOf,
  outstandingPrincipalOf,
  overdueAmountOf,
  ownLoan,
  paidInstalmentsOf,
} from '../accounts/loans.ts';

export function ownPersonalLoan(context: Context, loanId: string): Loan {
  const loan = ownLoan(context.bank, currentCustomer(context).id, loanId);
  if (isOnLine(loan)) throw forbidden('loan');
  return loan;
}

/** An application that was rejected, or that waits for documents, has none. */
export const hasAccount = ({ startedAt, status }: Loan) => startedAt !== undefined || status === 'SUBMITTED';

export function toAccountDetails(loan: Loan) {
  const next = nextInstalmentOf(loan);
  return {
    loanId: loan.id,
    referenceNumber: referenceNumberOf(loan),
    terms: {
      status: personalStatusOf(loan),
      loanType: PERSONAL_KINDS[loan.kind] ?? 'INSTALMENT_LOAN',
      principalAmount: loan.principal,
      tenor: loan.pricing.tenor,
      activatedAt: loan.startedAt,
    },
    pricing: loan.pricing,
    currency: 'HKD' as const,
    instalments: () => loan.instalments.map(toLoanInstalment),
    numOfInstalmentsPaid: paidInstalmentsOf(loan).length,
    nextInstalmentDate: next?.dueAt,
    nextInstalmentChargeAmount: next?.total,
    overdueAmount: overdueAmountOf(loan),
    closedAt: loan.status === 'CLOSED' ? loan.closedAt : undefined,
  };
}

/** What is left to pay if the loan runs to its end. */
export function balanceOfLoan(loan: Loan) {
  const unpaid = isActive(loan) ? loan.instalments.filter(({ isPaid }) => !isPaid) : [];
  return {
    principal: outstandingPrincipalOf(loan),
    interest: sum(unpaid.map(({ interest }) => interest)),
    fees: sum(unpaid.map(({ fee }) => fee)),
    total: sum(unpaid.map(({ total }) => total)),
  };
}

export function earlyRepaymentDetailsOf(bank: Bank, loan: Loan) {
  const quote = earlyRepaymentQuoteOf(bank, loan);
  return {
    isEligible: mayRepayEarly(loan),
    principal: quote.outstandingPrincipal,
    interest: quote.accruedInterest,
    fee: quote.earlyRepaymentFee,
    total: quote.totalAmount,
    ...savingOf(bank, loan),
    isInCoolingOff: isInCoolingOff(bank, loan),
    availableBalance: balanceOf(bank, mainAccountOf(bank, loan.customerId).id, 'HKD'),
  };
}
