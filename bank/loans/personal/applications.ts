import { randomUUID } from 'node:crypto';
import { printedMoney } from '../../documents/printed.ts';
import { forbidden } from '../../frame/BankError.ts';
import type { Bank } from '../../frame/bank.ts';
import type {
  BorrowingObstacle,
  PersonalLoanApplicationPurpose,
  PersonalLoanApplicationStatus,
  PersonalLoanApplicationTerminationReason,
} from '../../frame/schema.generated.ts';
import { notify } from '../../notifications/notify.ts';
import { decideLoan } from '../accounts/decisions.ts';
import { wordObstacle } from '../borrowing/wordObstacle.ts';

export type ApplicationKind = 'INSTALMENT_LOAN' | 'BALANCE_CONSOLIDATION';

/** The loan that it becomes has the same id. What a kind has to remember besides, it adds with `declare module`. */
export interface PersonalLoanApplication {
  readonly id: string;
  readonly customerId: string;
  readonly loanType: ApplicationKind;
  readonly createdAt: string;
  readonly requestId?: string;
  status: PersonalLoanApplicationStatus;
  principal: string;
  tenor: number;
  purpose?: PersonalLoanApplicationPurpose;
  debts?: { monthlySecured: string; monthlyUnsecured: string; totalUnsecured: string };
  submittedAt?: string;
  approvedPrincipal?: string;
  terminationReason?: PersonalLoanApplicationTerminationReason;
  /** What had come up since it was submitted, when its documents were accepted. */
  barredBy?: BorrowingObstacle;
}

declare module '../../frame/domain.ts' {
  interface BankState {
    /** Oldest first. */
    personalLoanApplications: PersonalLoanApplication[];
  }
}

declare module '../../frame/events.ts' {
  interface EventPayloads {
    PersonalLoanAccountActivatedEvent: { loanId: string };
    PersonalLoanApplicationUpdatedEvent: { applicationId: string; status: PersonalLoanApplicationStatus };
    PersonalLoanApplicationTerminatedEvent: { applicationId: string; reason: PersonalLoanApplicationTerminationReason };
  }
}

declare module '../../notifications/notify.ts' {
  interface NotificationData {
    PERSONAL_LOAN_APPLICATION_ENDED: { applicationId: string };
  }
}

type NewApplication = Omit<PersonalLoanApplication, 'id' | 'createdAt' | 'status'> & { id?: string };

/** It starts as a draft. */
export function openApplication(bank: Bank, { id = randomUUID(), ...terms }: NewApplication): PersonalLoanApplication {
  const application = { ...terms, id, createdAt: bank.clock.now().toISOString(), status: 'DRAFT' as const };
  bank.state.personalLoanApplications.push(application);
  return application;
}

export const applicationsOf = (bank: Bank, customerId: string) =>
  bank.state.personalLoanApplications.filter((application) => application.customerId === customerId);

export const findApplication = (bank: Bank, applicationId: string) =>
  bank.state.personalLoanApplications.find(({ id }) => id === applicationId);

export function ownApplication(bank: Bank, customerId: string, applicationId: string): PersonalLoanApplication {
  const application = findApplication(bank, applicationId);
  if (application?.customerId !== customerId) throw forbidden('application');
  return application;
}

export const isLive = ({ status }: PersonalLoanApplication) => status !== 'COMPLETED' && status !== 'TERMINATED';

export function announceUpdate(bank: Bank, { id: applicationId, customerId, status }: PersonalLoanApplication): void {
  bank.publish(customerId, 'PersonalLoanApplicationUpdatedEvent', { applicationId, status });
}

/** `SUBMITTED` waits for the bank's own decision, `IN_PROGRESS` for documents or for people. */
export function submitApplication(
  bank: Bank,
  application: PersonalLoanApplication,
  status: 'SUBMITTED' | 'IN_PROGRESS' = 'IN_PROGRESS',
): void {
  application.status = status;
  application.submittedAt = bank.clock.now().toISOString();
}

function tellOfEnd(
  bank: Bank,
  { id: applicationId, customerId, principal, approvedPrincipal, barredBy }: PersonalLoanApplication,
  reason: 'REJECTED_BY_CREDIT_RISK' | 'EXPIRED',
) {
  const amount = printedMoney(principal, 'HKD');
  const obstacle = wordObstacle(barredBy);
  const wording =
    reason === 'EXPIRED'
      ? approvedPrincipal
        ? {
            title: { en: 'Your loan offer has expired', zh: '你的貸款方案已過期' },
            body: {
              en: `If you still want the ${printedMoney(approvedPrincipal, 'HKD')}, please apply again.`,
              zh: `如你仍需要 ${printedMoney(approvedPrincipal, 'HKD')}，請重新申請。`,
            },
          }
        : {
            title: { en: 'Your loan application has ended', zh: '你的貸款申請已結束' },
            body: {
              en: `We didn’t get your documents for the ${amount} in time. You can apply again at any time.`,
              zh: `我們未有如期收到 ${amount} 貸款所需的文件。你可隨時重新申請。`,
            },
          }
      : {
          title: { en: 'We couldn’t approve your loan', zh: '你的貸款未獲批核' },
          body: obstacle
            ? {
                en: `We couldn’t lend you the ${amount}, because ${obstacle.en}.`,
                zh: `由於${obstacle.zh}，我們未能借出 ${amount}。`,
              }
            : {
                en: `Your application for ${amount} didn’t pass our credit assessment. Nothing was borrowed.`,
                zh: `你申請的 ${amount} 貸款未能通過信貸評估，你並無借入任何款項。`,
              },
        };
  notify(bank, customerId, 'PERSONAL_LOAN_APPLICATION_ENDED', { ...wording, data: { applicationId } });
}

/** Ends an application without a loan. One that has ended stays as it is. */
export function terminate(
  bank: Bank,
  application: PersonalLoanApplication,
  reason: PersonalLoanApplicationTerminationReason,
): void {
  if (!isLive(application)) return;
  application.status = 'TERMINATED';
  application.terminationReason = reason;
  const loan = bank.state.loans.find(({ id }) => id === application.id);
  if (loan) decideLoan(bank, loan, { outcome: 'REJECT', reason: loan.rejectionReason ?? 'EXPIRED' });
  const payload = { applicationId: application.id, reason };
  bank.publish(application.customerId, 'PersonalLoanApplicationTerminatedEvent', payload);
  if (reason !== 'CANCELLED_BY_CUSTOMER') tellOfEnd(bank, application, reason);
}

/** As `PersonalLoanApplicationTerms`. */
export const toTerms = (application: PersonalLoanApplication) => ({
  applicationId: application.id,
  loanType: application.loanType,
  status: application.status,
  initialPrincipalAmount: application.principal,
  initialTenor: application.tenor,
  approvedPrincipalAmount: application.approvedPrincipal,
  applicationAt: application.submittedAt ?? application.createdAt,
  terminationReason: application.terminationReason,
});
