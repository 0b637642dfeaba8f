import { CAST } from '../../customer/cast.ts';
import { currentCustomer } from '../../customer/customer.ts';
import type { Domain } from '../../frame/domain.ts';
import { executeOnce } from '../../frame/executeOnce.ts';
import { cardholdersOf, cardholdersOn, eligibilityOf, inviteCardholder } from './cardholders.ts';

export const supplementaryCards: Domain = {
  name: 'supplementaryCards',
  schema: new URL('./schema.graphql', import.meta.url),
  seed({ state }) {
    const ownerId = CAST.ada.id;
    state.cardholders = [
      {
        id: 'holder-carmen',
        ownerId,
        customerId: CAST.carmen.id,
        name: 'Carmen Lee',
        spendingLimit: '10000',
        isPending: false,
      },
      {
        id: 'holder-emily',
        ownerId,
        customerId: CAST.emily.id,
        name: 'Emily Lam',
        spendingLimit: '3000',
        isPending: true,
      },
    ];
  },
  dependents: cardholdersOn,
  resolvers: {
    Query: {
      supplementaryCardholders: (_, __, context) => cardholdersOf(context.bank, currentCustomer(context).id),
      cardholderEligibility: (_, { phoneNumber }, context) =>
        eligibilityOf(context.bank, currentCustomer(context).id, phoneNumber),
    },
    Mutation: {
      inviteCardholder(_, { input }, context) {
        const { bank, requestId } = context;
        const customerId = currentCustomer(context).id;
        return executeOnce(bank, { customerId, operation: 'inviteCardholder', requestId }, () =>
          inviteCardholder(bank, customerId, input),
        );
      },
    },
  },
  scenarios: [
    {
      name: 'cardholders-accept',
      group: 'Cards',
      description: 'Everybody who was invited to a supplementary card accepts.',
      apply(bank, { id }) {
        for (const holder of cardholdersOf(bank, id)) holder.isPending = false;
      },
    },
  ],
};
