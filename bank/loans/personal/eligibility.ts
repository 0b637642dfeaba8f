/*
 * Answers whether a customer may take a personal loan, at three moments: when they look, when they
 * apply and when their documents have been accepted. The last check counts from submittedAt, or
 * from createdAt if the application has no submission time.
 */
import { mayMoveMoney } from '../../customer/mayMoveMoney.ts';
import { BankError } from '../../frame/BankError.ts';
import type { Bank } from '../../frame/bank.ts';
import type { BorrowingObstacle } from '../../frame/schema.generated.ts';
import { checkMayBorrow, obstaclesTo } from '../borrowing/mayBorrow.ts';
import type { ApplicationKind, PersonalLoanApplication } from './applications.ts';

export function personalEligibilityOf(bank: Bank, customerId: string, kind: ApplicationKind) {
  const rejectionCodes = obstaclesTo(bank, customerId, kind);
  const isEnabled = mayMoveMoney(bank, customerId);
  // A customer who may not move money is not eligible, even when rejectionCodes is empty.
  return { isEnabled, isEligible: isEnabled && rejectionCodes.length === 0, rejectionCodes };
}

/** What has come between the customer and the loan since they applied. */
export const obstaclesSince = (
  bank: Bank,
  { customerId, loanType, createdAt, submittedAt: appliedAt = createdAt }: PersonalLoanApplication,
): BorrowingObstacle[] => obstaclesTo(bank, customerId, loanType, { appliedAt });

export function checkMayApply(bank: Bank, customerId: string, kind: ApplicationKind, tncConsent: boolean): void {
  // Runs before the consent check, so an error from here takes precedence over missing consent.
  checkMayBorrow(bank, customerId, kind);
  if (!tncConsent) throw new BankError('ERR_LOC_102_003', 'The customer has not agreed to the documents.');
}
