import type { Bank } from '../frame/bank.ts';
import type { AccountApplicationStatus, AnswerShapes } from '../frame/schema.generated.ts';
import { DAY, later } from '../frame/time.ts';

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
  /** It has ended without an assessment, and stands in nobody's way. */
  isWithdrawn?: boolean;
}

declare module '../frame/domain.ts' {
  interface BankState {
    /** Oldest first. */
    creditApplications: CreditApplication[];
  }
}

/** Those that the customer has not withdrawn or let lapse. */
export const applicationsOf = (bank: Bank, customerId: string) =>
  bank.state.creditApplications.filter(
    (application) => application.customerId === customerId && !application.isWithdrawn,
  );

export function isOnReapplyWaitlist(bank: Bank, customerId: string): boolean {
  const { status, decisionTimestamp } = applicationsOf(bank, customerId).at(-1) ?? {};
  return status === 'REJECTED' && (decisionTimestamp ?? '') > later(bank.clock.now(), -REAPPLY_DAYS * DAY);
}
