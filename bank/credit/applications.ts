import type { Bank } from '../frame/bank.ts';
import type { AccountApplicationStatus, AnswerShapes } from '../frame/schema.generated.ts';

export interface CreditApplication {
  id: string;
  customerId: string;
  status: AccountApplicationStatus;
  applicationTimestamp: string;
  decisionTimestamp: string | null;
  history: AnswerShapes['CreditAccountApplicationEvent'][];
  showApprovedMaxCreditLimit: boolean;
  approvedMaxCreditLimit?: string;
}

declare module '../frame/domain.ts' {
  interface BankState {
    /** Oldest first. */
    creditApplications: CreditApplication[];
  }
}

export const applicationsOf = (bank: Bank, customerId: string) =>
  bank.state.creditApplications.filter((application) => application.customerId === customerId);
