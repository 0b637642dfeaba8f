import { currentCustomer } from '../../customer/customer.ts';
import type { Domain } from '../../frame/domain.ts';
import { ownLoan } from '../../loans/accounts/loans.ts';
import { registerDocuments, submitDocuments, takesFiles } from './handIn.ts';
import { loanNotices } from './loanNotices.ts';
import { loanJourney, seedVerifications, toApplicationReview, verifiedLoanKinds } from './loanVerification.ts';
import { allProcesses, lastMomentFor, ownProcess } from './processes.ts';
import { dueReviews } from './review.ts';

export const creditDocuments: Domain = {
  name: 'creditDocuments',
  schema: new URL('./schema.graphql', import.meta.url),
  seed: seedVerifications,
  dueWork: dueReviews,
  content: { notices: loanNotices },
  loanKinds: verifiedLoanKinds,
  documentJourneys: { LOC_APPLICATION: loanJourney },
  resolvers: {
    Query: {
      documentUploadProcess(_, { type, caseId }, context) {
        const { id } = currentCustomer(context);
        return allProcesses(context.bank).findLast(
          (process) => process.customerId === id && process.journey === type && (!caseId || process.caseId === caseId),
        );
      },
      creditRiskUploadedDocumentsList: (_, { type, customerDocumentsUploadIds }, context) =>
        customerDocumentsUploadIds
          .map((id) => ownProcess(context.bank, currentCustomer(context).id, id))
          .filter(({ journey }) => journey === type),
      locApplication: (_, { locId }, context) =>
        toApplicationReview(context.bank, ownLoan(context.bank, currentCustomer(context).id, locId)),
    },
    Mutation: {
      registerCreditDocuments: (_, { input }, context) => registerDocuments(context, input),
      submitCreditDocuments: (_, { input }, context) => submitDocuments(context, input),
    },
    DocumentUploadProcess: {
      isWaitingForFiles: (process, _, { bank }) => takesFiles(bank, process),
      dueAt: lastMomentFor,
      files: ({ uploads }) => uploads.filter(({ status }) => status === 'SUBMITTED' || status === 'ACCEPTED'),
    },
  },
};
