import { currentCustomer } from '../../customer/customer.ts';
import type { Domain } from '../../frame/domain.ts';
import { cnpPreferenceOf, setCnpPreference } from './preferences.ts';

export const cnpNotifications: Domain = {
  name: 'cnpNotifications',
  schema: new URL('./schema.graphql', import.meta.url),
  seed({ state }) {
    state.cnpNotifications = {};
  },
  resolvers: {
    Query: {
      cnpNotificationPreference: (_, __, context) => cnpPreferenceOf(context.bank, currentCustomer(context).id),
      cnpTransactionAmountThreshold(_, __, context) {
        const { threshold } = cnpPreferenceOf(context.bank, currentCustomer(context).id);
        return threshold ? { amount: threshold } : null;
      },
    },
    Mutation: {
      updateCnpNotificationPreference(_, { input }, context) {
        setCnpPreference(context.bank, currentCustomer(context).id, input);
        return true;
      },
    },
  },
};
