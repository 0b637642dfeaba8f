import { CAST } from '../../customer/cast.ts';
import { currentCustomer } from '../../customer/customer.ts';
import { BankError } from '../../frame/BankError.ts';
import type { Domain } from '../../frame/domain.ts';
import { daysAgo } from '../../frame/seeding.ts';
import { addInvestmentAccount, investmentAccountOf } from './investmentAccounts.ts';
import { legalSections } from './legalSections.ts';

export const investmentSignUp: Domain = {
  name: 'investmentSignUp',
  schema: new URL('./schema.graphql', import.meta.url),
  content: { documentSections: legalSections },
  seed(bank) {
    bank.state.investmentAccounts = [];
    for (const name of ['ada', 'carmen', 'frankie'] as const) {
      const usTrading = name !== 'frankie';
      daysAgo(bank, 221, () => addInvestmentAccount(bank, CAST[name].id, { usTrading, acknowledgedOnboarding: true }));
    }
  },
  resolvers: {
    Query: {
      investmentOnboardingProgress(_, __, context) {
        if (!investmentAccountOf(context.bank, currentCustomer(context).id))
          throw new BankError('ERR_IAMS_122', 'No form has been begun.');
        return { status: 'SUBMITTED' };
      },
    },
    Customer: {
      investmentAccount: (customer, _, { bank }) => investmentAccountOf(bank, customer.id),
    },
  },
};
