/*
 * Takes an instalment loan application from the customer's input to a received loan and a
 * submitted application. The input is checked first, then repeats, permission to borrow and the
 * price, and only after that is anything stored. The loan comes before the application, because
 * the application takes over its id.
 */
import { randomUUID } from 'node:crypto';
import { Decimal } from 'decimal.js';
import { BankError, invalidInput } from '../../frame/BankError.ts';
import type { Bank } from '../../frame/bank.ts';
import type { CreatePersonalLoanApplicationInput } from '../../frame/schema.generated.ts';
import { later, MINUTE } from '../../frame/time.ts';
import type { ConfirmLoan } from '../accounts/confirmLoan.ts';
import { receiveApplication } from '../accounts/decisions.ts';
import { isOpen, loansOf } from '../accounts/loans.ts';
import { roomToBorrow } from '../borrowing/roomToBorrow.ts';
import { LEAVES_NOTHING } from '../card/capacity.ts';
import { checkReviewedPricing, priceLoan } from '../pricing/priceLoan.ts';
import { applicationsOf, openApplication, submitApplication } from './applications.ts';
import { checkMayApply } from './eligibility.ts';

const kind = 'INSTALMENT_LOAN';
const SAME_REQUEST_FOR = 10 * MINUTE;

/** An application for the same terms within ten minutes, which nobody means twice. */
function findTwin(bank: Bank, customerId: string, { terms }: CreatePersonalLoanApplicationInput) {
  // An application exactly ten minutes old no longer counts, since createdAt must be later than
  // this moment.
  const since = later(bank.clock.now(), -SAME_REQUEST_FOR);
  // Compares principals as decimals, so 12000.00 matches a stored '12000'. Of several matches the
  // last in the list wins.
  return applicationsOf(bank, customerId).findLast(
    ({ loanType, principal, tenor, createdAt }) =>
      loanType === kind && terms.principalAmount.eq(principal) && terms.tenor === tenor && createdAt > since,
  );
}

/** For a caller that sends no request id. */
export const impliedRequestId = (bank: Bank, customerId: string, input: CreatePersonalLoanApplicationInput) =>
  findTwin(bank, customerId, input)?.requestId ?? randomUUID();

export function applyForInstalmentLoan(
  bank: Bank,
  customerId: string,
  requestId: string,
  input: CreatePersonalLoanApplicationInput,
  confirm: ConfirmLoan,
) {
  const { terms, instalmentLoan, pricing: reviewed } = input;
  const { loanPurpose: purpose, monthlySecuredDebt, monthlyUnsecuredDebt, totalUnsecuredDebt } = instalmentLoan;
  if (terms.loanType !== kind) throw invalidInput('Only an instalment loan is applied for in one step.');
  // The smallest of the three stands for all: debts of 0, 500 and -1 give -1 and are refused.
  if (Decimal.min(monthlySecuredDebt, monthlyUnsecuredDebt, totalUnsecuredDebt).lt(0)) {
    throw invalidInput('A debt cannot be below zero.');
  }
  // One that was declined, cancelled or repaid meanwhile may well be wanted again.
  const twin = findTwin(bank, customerId, input);
  // Without a twin the id is undefined and matches no loan. This stops a repeat that arrives under
  // a different request id.
  if (loansOf(bank, customerId).some((loan) => loan.id === twin?.id && isOpen(loan))) {
    throw new BankError('ERR_LOC_103_005', 'The customer has just applied for this loan.');
  }
  checkMayApply(bank, customerId, kind, terms.tncConsent);
  const principal = terms.principalAmount.toFixed();
  const pricing = priceLoan(kind, principal, terms.tenor);
  // The price is worked out afresh from the tariff, and the customer's copy serves only for
  // comparison.
  checkReviewedPricing(reviewed, pricing);

  const elsewhere = monthlySecuredDebt.plus(monthlyUnsecuredDebt);
  // Only a sum of exactly LEAVES_NOTHING is rejected here. Any other sum goes by the room left for
  // the monthly repayment, where a repayment equal to the room needs no proof.
  const isRejected = elsewhere.eq(LEAVES_NOTHING);
  // Proof may show more income than the bank knows of.
  const needsProof = roomToBorrow(bank, customerId, { elsewhere }).monthly.lt(pricing.monthlyRepaymentAmount);
  // Rejection goes before proof. When neither applies, no outcome is passed on.
  const { id } = receiveApplication(
    bank,
    { customerId, kind, name: 'Instalment loan', principal, pricing, purpose, requestId },
    confirm,
    isRejected ? { outcome: 'REJECT', reason: 'CREDIT_RISK' } : needsProof ? { outcome: 'VERIFY' } : undefined,
  );
  // Stored as plain decimal strings, since toFixed without an argument neither rounds nor uses an
  // exponent.
  const debts = {
    monthlySecured: monthlySecuredDebt.toFixed(),
    monthlyUnsecured: monthlyUnsecuredDebt.toFixed(),
    totalUnsecured: totalUnsecuredDebt.toFixed(),
  };
  const { tenor } = terms;
  const application = openApplication(bank, {
    id,
    customerId,
    loanType: kind,
    principal,
    tenor,
    purpose,
    debts,
    requestId,
  });
  submitApplication(bank, application, 'SUBMITTED');
  return { id };
}
