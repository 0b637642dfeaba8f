import type { Bank } from '../../frame/bank.ts';
import { decideLoan } from '../../loans/accounts/decisions.ts';
import { KINDS_ON_LINE, type LoanKindRules } from '../../loans/accounts/kinds.ts';
import { isOnLine, type Loan, ownLoan } from '../../loans/accounts/loans.ts';
import { grantAfterWaiting } from '../../loans/borrowing/grantAfterWaiting.ts';
import { tellDocumentsWanted } from './documentsWanted.ts';
import {
  askForDocuments,
  type DocumentJourney,
  type DocumentProcess,
  processOfCase,
  recordEvent,
} from './processes.ts';

const askAbout = (bank: Bank, { id: caseId, customerId }: Loan) =>
  askForDocuments(bank, { customerId, caseId, journey: 'LOC_APPLICATION' }, ['INCOME_PROOF', 'ADDRESS_PROOF']);

const loanOf = (bank: Bank, { customerId, caseId }: DocumentProcess) => ownLoan(bank, customerId, caseId);

const verification: LoanKindRules = {
  onDecided(bank, loan) {
    if (loan.status === 'VERIFY' && !processOfCase(bank, loan.id)) tellDocumentsWanted(bank, askAbout(bank, loan));
  },
};

export const verifiedLoanKinds = Object.fromEntries(Object.keys(KINDS_ON_LINE).map((kind) => [kind, verification]));

export const loanJourney: DocumentJourney = {
  isOpen: (bank, { caseId }) => bank.state.loans.find(({ id }) => id === caseId)?.status === 'VERIFY',
  onRefused: (bank, { customerId, caseId }) =>
    bank.publish(customerId, 'LoanUnderVerificationEvent', { locId: caseId }),
  onAccepted: (bank, process) => grantAfterWaiting(bank, loanOf(bank, process)),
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
