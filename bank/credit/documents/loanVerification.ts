import type { Bank } from '../../frame/bank.ts';
import type { BorrowingObstacle } from '../../frame/schema.generated.ts';
import { decideLoan } from '../../loans/accounts/decisions.ts';
import { KINDS_ON_LINE, type LoanKindRules } from '../../loans/accounts/kinds.ts';
import { isOnLine, type Loan, ownLoan } from '../../loans/accounts/loans.ts';
import { obstaclesTo } from '../../loans/borrowing/mayBorrow.ts';
import { tellDocumentsWanted } from './documentsWanted.ts';
import {
  askForDocuments,
  type DocumentJourney,
  type DocumentProcess,
  processOfCase,
  recordEvent,
} from './processes.ts';

/** The application is one of those that they count. */
const OF_ITSELF: readonly BorrowingObstacle[] = [
  'PENDING_CASH_LOAN_UNDER_REVIEW',
  'TOO_MANY_LOANS',
  'NO_LOAN_TO_TOP_UP',
];

const askAbout = (bank: Bank, { id: caseId, customerId }: Loan) =>
  askForDocuments(bank, { customerId, caseId, journey: 'LOC_APPLICATION' }, ['INCOME_PROOF', 'ADDRESS_PROOF']);

const loanOf = (bank: Bank, { customerId, caseId }: DocumentProcess) => ownLoan(bank, customerId, caseId);

const verification: LoanKindRules = {
  onDecided(bank, loan) {
    if (loan.status === 'VERIFY' && !processOfCase(bank, loan.id)) tellDocumentsWanted(bank, askAbout(bank, loan));
  },
};

export const verifiedLoanKinds = Object.fromEntries(Object.keys(KINDS_ON_LINE).map((kind) => [kind, verification]));

/** What has come between the customer and the loan while the documents were awaited. */
const obstacleSince = (bank: Bank, { customerId, kind, createdAt }: Loan) =>
  obstaclesTo(bank, customerId, kind, { overdueSince: createdAt }).find((obstacle) => !OF_ITSELF.includes(obstacle));

export const loanJourney: DocumentJourney = {
  isOpen: (bank, { caseId }) => bank.state.loans.find(({ id }) => id === caseId)?.status === 'VERIFY',
  onRefused: (bank, { customerId, caseId }) =>
    bank.publish(customerId, 'LoanUnderVerificationEvent', { locId: caseId }),
  onAccepted(bank, process) {
    const loan = loanOf(bank, process);
    loan.barredBy = obstacleSince(bank, loan);
    decideLoan(bank, loan, loan.barredBy ? { outcome: 'REJECT', reason: 'CREDIT_RISK' } : { outcome: 'GRANT' });
  },
  onLapsed: (bank, process) => decideLoan(bank, loanOf(bank, process), { outcome: 'REJECT', reason: 'DOCUMENTS' }),
};

function statusOf({ status, startedAt, rejectionReason }: Loan) {
  if (startedAt) return 'ACCEPTED';
  if (status === 'REJECTED') return rejectionReason === 'CANCELLED' ? 'CANCELLED_BY_CUSTOMER' : 'REJECTED';
  return status === 'VERIFY' ? 'VERIFY' : 'SUBMITTED';
}

export const toApplicationReview = (bank: Bank, loan: Loan) => ({
  id: loan.id,
  createdAt: loan.createdAt,
  status: statusOf(loan),
  documentsUploadProcess: processOfCase(bank, loan.id),
});

/** The seeded loans in verification have had both their proofs refused once. */
export function seedVerifications(bank: Bank): void {
  for (const loan of bank.state.loans.filter((each) => isOnLine(each) && each.status === 'VERIFY')) {
    const process = bank.clock.at(loan.createdAt, () => {
      const asked = askAbout(bank, loan);
      recordEvent(bank, asked, 'UPLOAD_DONE');
      return asked;
    });
    for (const document of process.requiredDocuments) {
      document.reuploadReasons = [document.documentType === 'INCOME_PROOF' ? 'UNCLEAR' : 'OUTDATED'];
    }
    recordEvent(bank, process, 'REUPLOAD_PENDING');
  }
}
