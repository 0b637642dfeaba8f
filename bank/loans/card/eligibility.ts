import { type CreditAccount, ownCreditAccount } from '../../credit/creditAccounts.ts';
import { BankError } from '../../frame/BankError.ts';
import type { Bank } from '../../frame/bank.ts';
import { dayOf } from '../../frame/time.ts';
import { isOnLine, loansOf } from '../accounts/loans.ts';
import { checkMayBorrow, obstaclesTo } from '../borrowing/mayBorrow.ts';
import type { LoanKind } from '../pricing/tariffs.ts';
import { borrowerOf } from './borrowers.ts';

const MAX_LOANS_PER_DAY = 5;
const MAX_NAME_LENGTH = 20;

export function eligibilityOf(bank: Bank, customerId: string, kind: 'CASH' | 'TOP_UP') {
  const rejectionCodes = obstaclesTo(bank, customerId, kind);
  return {
    canApply: rejectionCodes.length === 0,
    rejectionCodes,
    exceptionConditions: borrowerOf(bank, customerId).isEmploymentOutdated
      ? ['EMPLOYMENT_DETAILS', 'OUTDATED_INCOME']
      : [],
  };
}

interface Application {
  loanName: string;
  keyFactStatementConsent: boolean;
  termsAndConditionsConsent: boolean;
}

/** What holds for every application on the credit line. It gives the line. */
export function checkApplicationOnLine(
  bank: Bank,
  customerId: string,
  kind: LoanKind,
  application: Application,
): CreditAccount {
  checkMayBorrow(bank, customerId, kind);
  const onLine = loansOf(bank, customerId).filter(isOnLine);
  if (onLine.filter(({ createdAt }) => dayOf(createdAt) === bank.clock.today()).length >= MAX_LOANS_PER_DAY) {
    throw new BankError('ERR_LOC_103_003', 'The customer has applied too often today.');
  }
  if (!application.keyFactStatementConsent || !application.termsAndConditionsConsent) {
    throw new BankError('ERR_LOC_102_003', 'The customer has not agreed to the documents.');
  }
  const name = application.loanName.trim();
  if (!name || name.length > MAX_NAME_LENGTH) throw new BankError('ERR_LOC_102_004', 'The name cannot be used.');
  return ownCreditAccount(bank, customerId);
}
