import { type CreditAccount, findLiveCreditAccount, maySpend } from '../../credit/creditAccounts.ts';
import { BankError, forbidden } from '../../frame/BankError.ts';
import type { Bank } from '../../frame/bank.ts';
import { dayOf } from '../../frame/time.ts';
import { tooManyLoans } from '../accounts/decisions.ts';
import { mayRepayEarly } from '../accounts/earlyRepayment.ts';
import { chargedInstalmentsOf, isOnLine, isOpen, isUndecided, type Loan, loansOf } from '../accounts/loans.ts';
import { borrowerOf } from './borrowers.ts';

const MAX_OPEN_LOANS = 12;
const MAX_LOANS_PER_DAY = 5;
const MAX_NAME_LENGTH = 20;
const INSTALMENTS_BEFORE_TOP_UP = 3;
const DECLINED_FROM_DPD = 21;

export const overdue = () => new BankError('ERR_LOC_103_001', 'A repayment is overdue.');

export const notAvailable = () => new BankError('ERR_LOC_103_004', 'This loan is not available to the customer.');

/** The cash loans that a top-up would pay off. */
export const loansToTopUp = (bank: Bank, customerId: string) =>
  loansOf(bank, customerId).filter(
    (loan) =>
      (loan.kind === 'CASH' || loan.kind === 'TOP_UP') &&
      mayRepayEarly(loan) &&
      chargedInstalmentsOf(loan).length >= INSTALMENTS_BEFORE_TOP_UP,
  );

/** The `replaced` loans make room for the new one. */
const hasTooMany = (bank: Bank, customerId: string, replaced: readonly Loan[]) =>
  loansOf(bank, customerId).filter((loan) => isOnLine(loan) && isOpen(loan)).length - replaced.length >= MAX_OPEN_LOANS;

export function eligibilityOf(bank: Bank, customerId: string, kind: 'CASH' | 'TOP_UP') {
  const line = findLiveCreditAccount(bank, customerId);
  const { isDeclined, isEmploymentOutdated } = borrowerOf(bank, customerId);
  const replaced = kind === 'TOP_UP' ? loansToTopUp(bank, customerId) : [];
  const reasons = {
    NO_CREDIT_ACCOUNT: !line,
    CREDIT_ACCOUNT_BLOCKED: line && !maySpend(line),
    CREDIT_RISK: isDeclined,
    PENDING_CASH_LOAN_UNDER_REVIEW: loansOf(bank, customerId).some((loan) => loan.kind === kind && isUndecided(loan)),
    NO_LOAN_TO_TOP_UP: kind === 'TOP_UP' && replaced.length === 0,
    TOO_MANY_LOANS: hasTooMany(bank, customerId, replaced),
  };
  const rejectionCodes = Object.entries(reasons).flatMap(([code, holds]) => (holds ? code : []));
  return {
    canApply: rejectionCodes.length === 0,
    rejectionCodes,
    exceptionConditions: isEmploymentOutdated ? ['EMPLOYMENT_DETAILS', 'OUTDATED_INCOME'] : [],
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
  application: Application,
  replaced: readonly Loan[] = [],
): CreditAccount {
  const line = findLiveCreditAccount(bank, customerId);
  if (!line) throw forbidden('credit account');
  if (line.currentDpd >= DECLINED_FROM_DPD) throw overdue();
  if (!maySpend(line)) throw notAvailable();

  if (hasTooMany(bank, customerId, replaced)) throw tooManyLoans();
  const onLine = loansOf(bank, customerId).filter(isOnLine);
  if (onLine.filter(({ createdAt }) => dayOf(createdAt) === bank.clock.today()).length >= MAX_LOANS_PER_DAY) {
    throw new BankError('ERR_LOC_103_003', 'The customer has applied too often today.');
  }
  if (!application.keyFactStatementConsent || !application.termsAndConditionsConsent) {
    throw new BankError('ERR_LOC_102_003', 'The customer has not agreed to the documents.');
  }
  const name = application.loanName.trim();
  if (!name || name.length > MAX_NAME_LENGTH) throw new BankError('ERR_LOC_102_004', 'The name cannot be used.');
  return line;
}

/** A split would pay what is overdue with a new loan, so it waits until the customer has paid. */
export function checkSplitOnLine(bank: Bank, customerId: string, application: Application): CreditAccount {
  const line = checkApplicationOnLine(bank, customerId, application);
  if (line.currentDpd > 0) throw overdue();
  return line;
}
