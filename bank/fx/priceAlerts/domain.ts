import { currentCustomer } from '../../customer/customer.ts';
import type { Domain } from '../../frame/domain.ts';
import { executeOnce, nothingLeftOf } from '../../frame/executeOnce.ts';
import { cancelPriceAlert, createPriceAlert, duePriceAlerts, priceAlertsOf } from './priceAlerts.ts';
import { seed } from './seed.ts';

export const priceAlerts: Domain = {
  name: 'priceAlerts',
  schema: new URL('./schema.graphql', import.meta.url),
  seed,
  closure: {
    close(bank, customerId) {
      for (const { id } of priceAlertsOf(bank, customerId)) cancelPriceAlert(bank, customerId, id);
    },
  },
  dueWork: duePriceAlerts,
  resolvers: {
    Query: { fxPriceAlerts: (_, __, context) => priceAlertsOf(context.bank, currentCustomer(context).id) },
    Mutation: {
      createPriceAlert(_, { requestId, input }, context) {
        const { bank } = context;
        const customerId = currentCustomer(context).id;
        const { id } = executeOnce(bank, { customerId, operation: 'createPriceAlert', requestId }, () => ({
          id: createPriceAlert(bank, customerId, input).id,
        }));
        const alert = priceAlertsOf(bank, customerId).find((each) => each.id === id);
        if (!alert) throw nothingLeftOf(requestId);
        return alert;
      },
      cancelPriceAlert(_, { alertId }, context) {
        cancelPriceAlert(context.bank, currentCustomer(context).id, alertId);
        return true;
      },
    },
  },
};
