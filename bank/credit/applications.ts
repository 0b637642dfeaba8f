import type { Bank } from '../frame/bank.ts';
import type { AccountApplicationStatus, AnswerShapes, BorrowingObstacle } from '../frame/schema.generated.ts';
import { addDays, dayOf, startOfDay } from '../frame/time.ts';
import { wordObstacle } from '../loans/borrowing/wordObstacle.ts';
import { LEAST_INCOME } from './declaredIncome.ts';

export const REAPPLY_DAYS = 90;

export interface CreditApplication {
  id: string;
  customerId: string;
  status: AccountApplicationStatus;
  applicationTimestamp: string;
  decisionTimestamp: string | null;
  history: AnswerShapes['CreditAccountApplicationEvent'][];
  showApprovedMaxCreditLimit: boolean;
  approvedMaxCreditLimit?: string;
  /** None for those who were not asked, such as students and pensioners. */
  monthlyIncome?: string;
  /** It has ended without an assessment, and stands in nobody's way. */
  isWithdrawn?: boolean;
  /** What had come up since, when its documents were accepted. */
  barredBy?: BorrowingObstacle;
}

declare module '../frame/domain.ts' {
  interface BankState {
    /** Oldest first. */
    creditApplications: CreditApplication[];
  }
  interface Sources {
    CreditAccountApplication: CreditApplication;
  }
}

/** Those that the customer has not withdrawn or let lapse. */
export const applicationsOf = (bank: Bank, customerId: string) =>
  bank.state.creditApplications.filter(
    (application) => application.customerId === customerId && !application.isWithdrawn,
  );

export const isUndecided = ({ status }: CreditApplication) => status === 'SUBMITTED' || status === 'VERIFY';

/** Of an income that was named. */
export const isIncomeLow = ({ monthlyIncome }: Pick<CreditApplication, 'monthlyIncome'>): boolean =>
  monthlyIncome !== undefined && Number(monthlyIncome) < LEAST_INCOME;

/**
 * The whole of that day counts. Nobody waits after a refusal for what they can put right, such as an income with a digit
 * too few: that alone is in the way.
 */
export function reapplyTimeOf(application: CreditApplication): string | undefined {
  const { status, decisionTimestamp, barredBy } = application;
  const canPutRight = wordObstacle(barredBy) ?? isIncomeLow(application);
  return status === 'REJECTED' && decisionTimestamp && !canPutRight
    ? startOfDay(addDays(dayOf(decisionTimestamp), REAPPLY_DAYS))
    : undefined;
}

export function isOnReapplyWaitlist(bank: Bank, customerId: string): boolean {
  const latest = applicationsOf(bank, customerId).at(-1);
  return ((latest && reapplyTimeOf(latest)) ?? '') > bank.clock.now().toISOString();
}
