/*
 * Plugs personal loans into the bank: their schema, resolvers, content, starting state and
 * handlers. Both loan kinds share the same decision rules, but only INSTALMENT_LOAN names a
 * handler here for accepted documents. Closing a customer terminates their applications as
 * cancelled by the customer.
 */
import type { Domain } from '../../frame/domain.ts';
import { applicationsOf, terminate } from './applications.ts';
import { content } from './content.ts';
import { documentJourney, grantVerifiedLoan, personalLoanRules } from './decisions.ts';
import { resolvers } from './resolvers.ts';

export const personalLoans: Domain = {
  name: 'personalLoans',
  schema: new URL('./schema.graphql', import.meta.url),
  seed(bank) {
    bank.state.personalLoanApplications = [];
  },
  resolvers,
  content,
  closure: {
    close(bank, customerId) {
      for (const application of applicationsOf(bank, customerId)) terminate(bank, application, 'CANCELLED_BY_CUSTOMER');
    },
  },
  documentJourneys: { PERSONAL_LOAN: documentJourney },
  onLoanDocumentsAccepted: { INSTALMENT_LOAN: grantVerifiedLoan },
  loanKinds: { INSTALMENT_LOAN: personalLoanRules, BALANCE_CONSOLIDATION: personalLoanRules },
};
