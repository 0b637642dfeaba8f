import type { Domain } from '../../frame/domain.ts';
import { content } from './content.ts';
import { personalLoanRules } from './decisions.ts';
import { resolvers } from './resolvers.ts';

export const personalLoans: Domain = {
  name: 'personalLoans',
  schema: new URL('./schema.graphql', import.meta.url),
  seed(bank) {
    bank.state.personalLoanApplications = [];
  },
  resolvers,
  content,
  loanKinds: { INSTALMENT_LOAN: personalLoanRules, BALANCE_CONSOLIDATION: personalLoanRules },
};
