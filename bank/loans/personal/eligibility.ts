import { findLiveCreditAccount } from '../../credit/creditAccounts.ts';
import { mayMoveMoney } from '../../customer/mayMoveMoney.ts';
import { BankError } from '../../frame/BankError.ts';
import type { Bank } from '../../frame/bank.ts';
import { loansOf, overdueInstalmentsOf } from '../accounts/loans.ts';
import { type ApplicationKind, applicationsOf, isLive, type PersonalLoanApplication } from './applications.ts';

/** A draft is no obstacle: the customer takes it up again. `overdueSince` leaves out what fell due before. */
export function personalEligibilityOf(bank: Bank, customerId: string, kind: ApplicationKind, overdueSince = '') {
  const isLineOverdue = (findLiveCreditAccount(bank, customerId)?.currentDpd ?? 0) > 0;
  const reasons = {
    CREDIT_RISK: bank.state.borrowers[customerId]?.isDeclined,
    OVERDUE:
      isLineOverdue ||
      loansOf(bank, customerId)
        .flatMap(overdueInstalmentsOf)
        .some(({ dueAt }) => dueAt > overdueSince),
    APPLICATION_IN_PROGRESS: applicationsOf(bank, customerId).some(
      (application) => application.loanType === kind && isLive(application) && application.status !== 'DRAFT',
    ),
  };
  const rejectionCodes = Object.entries(reasons).flatMap(([code, holds]) => (holds ? code : []));
  const isEnabled = mayMoveMoney(bank, customerId);
  return { isEnabled, isEligible: isEnabled && rejectionCodes.length === 0, rejectionCodes };
}

/** What has come between the customer and the loan since they applied for it. */
export function obstaclesSince(bank: Bank, { customerId, loanType, submittedAt }: PersonalLoanApplication): string[] {
  const { rejectionCodes } = personalEligibilityOf(bank, customerId, loanType, submittedAt);
  return rejectionCodes.filter((code) => code !== 'APPLICATION_IN_PROGRESS');
}

/** Whether the customer was declined or fell behind while their documents were awaited. */
export const isBarredSince = (bank: Bank, application: PersonalLoanApplication): boolean =>
  obstaclesSince(bank, application).length > 0;

export function checkMayApply(bank: Bank, customerId: string, kind: ApplicationKind, tncConsent: boolean): void {
  if (!personalEligibilityOf(bank, customerId, kind).isEligible) {
    throw new BankError('ERR_LOC_103_004', 'This loan is not available to the customer.');
  }
  if (!tncConsent) throw new BankError('ERR_LOC_102_003', 'The customer has not agreed to the documents.');
}
