/*
 * Serves the investment profile: it seeds the answers, lists those of the current customer, and
 * offers a scenario that changes one of them.
 */
import { currentCustomer } from '../../customer/customer.ts';
import type { Domain } from '../../frame/domain.ts';
import { listAnswers, saveAnswers } from './answers.ts';
import { seed } from './seed.ts';

export const investmentProfile: Domain = {
  name: 'investmentProfile',
  schema: new URL('./schema.graphql', import.meta.url),
  seed,
  scenarios: [
    {
      name: 'cautious',
      group: 'Investments',
      description: 'Wants to preserve their capital without any loss, so no product suits them.',
      // Only the objective is replaced; saveAnswers keeps the customer's other answers. The event
      // goes out after the save, so whoever reads on hearing it finds the new answer.
      apply(bank, { id }) {
        saveAnswers(bank, id, [
          { question: 'INVESTMENT_OBJECTIVE', answer: 'PRESERVE_CAPITAL_WITH_NO_LOSS', version: 1 },
        ]);
        bank.publish(id, 'InvestmentAccountUpdatedEvent', {});
      },
    },
  ],
  resolvers: {
    Query: {
      investmentAccountProfileQuestionAnswers: (_, __, context) => [
        ...listAnswers(context.bank, currentCustomer(context).id),
      ],
    },
  },
};
