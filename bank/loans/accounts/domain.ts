import { BankAccounts } from '../../activities/ledger.ts';
import type { Domain } from '../../frame/domain.ts';
import { decideLoan, dueDecisions } from './decisions.ts';
import { dueClosures } from './earlyRepayment.ts';
import { collectInstalments, dueInstalments } from './instalments.ts';
import { loansClosure } from './leaving.ts';
import { isOnLine, loansOf, overdueInstalmentsOf } from './loans.ts';
import { resolvers } from './resolvers.ts';
import { seed } from './seed.ts';

export const loans: Domain = {
  name: 'loans',
  schema: new URL('./schema.graphql', import.meta.url),
  seed,
  resolvers,
  closure: loansClosure,
  dueWork: (bank) => [...dueDecisions(bank), ...dueInstalments(bank), ...dueClosures(bank)],
  scenarios: [
    {
      name: 'loan-verified',
      group: 'Loans',
      description: 'Loans on the credit line that wait for documents are granted.',
      apply(bank, { id }) {
        const waiting = loansOf(bank, id).filter((loan) => isOnLine(loan) && loan.status === 'VERIFY');
        for (const loan of waiting) decideLoan(bank, loan, { outcome: 'GRANT' });
      },
    },
    {
      name: 'loans-paid',
      group: 'Loans',
      description: 'What is overdue on personal loans is paid from another bank, and so are their next instalments.',
      apply(bank, { id }) {
        for (const loan of loansOf(bank, id).filter((own) => overdueInstalmentsOf(own).length > 0)) {
          loan.repayFrom = BankAccounts.otherBanks;
          collectInstalments(bank, loan);
        }
      },
    },
    {
      name: 'early-repayment-rejected',
      group: 'Loans',
      description: 'The next early repayment of each loan is taken on, then rejected.',
      apply(bank, { id }) {
        for (const loan of loansOf(bank, id)) loan.willRejectEarlyRepayment = true;
      },
    },
  ],
};
