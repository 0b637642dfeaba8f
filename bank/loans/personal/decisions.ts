/*
 * Carries the decision on a loan over to the application that shares its id, and runs the document
 * check that some applications need first. A decided loan reaches onDecided, which completes the
 * application, terminates it, or puts it in progress and asks for proof. Once that proof is
 * accepted, documentJourney passes the case to the handler registered for its loan kind. For an
 * instalment loan that is grantVerifiedLoan, which looks for new obstacles before it lets
 * decideLoan grant or reject.
 */
import { tellDocumentsWanted } from '../../credit/documents/documentsWanted.ts';
import { askForDocuments, type DocumentJourney } from '../../credit/documents/processes.ts';
import { printedMoney } from '../../documents/printed.ts';
import type { Bank } from '../../frame/bank.ts';
import { notify } from '../../notifications/notify.ts';
import { decideLoan } from '../accounts/decisions.ts';
import type { LoanKindRules } from '../accounts/kinds.ts';
import type { Loan } from '../accounts/loans.ts';
import { type ApplicationKind, announceUpdate, findApplication, isLive, terminate } from './applications.ts';
import { obstaclesSince } from './eligibility.ts';

declare module '../../frame/domain.ts' {
  interface Domain {
    /** What follows when the documents of a kind's application are accepted. */
    readonly onLoanDocumentsAccepted?: Partial<Record<ApplicationKind, (bank: Bank, applicationId: string) => void>>;
  }
}

function tellOfActivation(bank: Bank, { id: loanId, customerId, principal }: Loan) {
  const amount = printedMoney(principal, 'HKD');
  notify(bank, customerId, 'PERSONAL_LOAN_ACTIVATED', {
    title: { en: 'Your loan has been paid out', zh: '你的貸款已發放' },
    body: { en: `See the repayments of your ${amount} loan.`, zh: `查看 ${amount} 貸款的還款安排。` },
    data: { loanId },
  });
}

/** An application follows the decisions on its loan. */
export const personalLoanRules: LoanKindRules = {
  onDecided(bank, loan, { isSilent }) {
    const application = findApplication(bank, loan.id);
    // A loan without an application, or with one that is no longer live, is left as it is.
    if (!application || !isLive(application)) return;

    if (loan.status === 'ACTIVE') {
      application.status = 'COMPLETED';
      application.approvedPrincipal = loan.principal;
      // A silent decision withholds the event, but the customer still gets the notification below.
      if (!isSilent) bank.publish(loan.customerId, 'PersonalLoanAccountActivatedEvent', { loanId: loan.id });
      tellOfActivation(bank, loan);
    } else if (loan.status === 'REJECTED') {
      terminate(bank, application, 'REJECTED_BY_CREDIT_RISK');
    } else {
      // Every status other than ACTIVE and REJECTED lands here, so a new loan status would also
      // ask for documents.
      application.status = 'IN_PROGRESS';
      // The loan's id serves as case id, which is how documentJourney finds the application again.
      const about = { customerId: loan.customerId, journey: 'PERSONAL_LOAN', caseId: loan.id } as const;
      tellDocumentsWanted(bank, askForDocuments(bank, about, ['INCOME_PROOF', 'ADDRESS_PROOF']));
      if (!isSilent) announceUpdate(bank, application);
    }
  },
};

export function grantVerifiedLoan(bank: Bank, applicationId: string): void {
  const application = findApplication(bank, applicationId);
  const loan = bank.state.loans.find(({ id }) => id === applicationId);
  if (!application || !loan) return;
  // Keeps the first obstacle only. An empty list stores undefined, which clears an earlier value
  // and leads to the grant.
  [application.barredBy] = obstaclesSince(bank, application);
  decideLoan(bank, loan, application.barredBy ? { outcome: 'REJECT', reason: 'CREDIT_RISK' } : { outcome: 'GRANT' });
}

function announceProgress(bank: Bank, { caseId }: { caseId: string }) {
  const application = findApplication(bank, caseId);
  if (application) announceUpdate(bank, application);
}

export const documentJourney: DocumentJourney = {
  isOpen: (bank, { caseId }) => findApplication(bank, caseId)?.status === 'IN_PROGRESS',
  onSubmitted: announceProgress,
  onRefused: announceProgress,
  onAccepted(bank, { caseId }) {
    const kind = findApplication(bank, caseId)?.loanType;
    if (!kind) return;
    // Any domain may register a handler for this kind. A kind that no domain handles passes
    // without effect.
    for (const { onLoanDocumentsAccepted } of bank.domains) onLoanDocumentsAccepted?.[kind]?.(bank, caseId);
  },
  onLapsed(bank, { caseId }) {
    const application = findApplication(bank, caseId);
    if (application) terminate(bank, application, 'EXPIRED');
  },
};
