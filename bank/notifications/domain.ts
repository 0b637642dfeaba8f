import { currentCustomer } from '../customer/customer.ts';
import { forbidden } from '../frame/BankError.ts';
import type { Domain } from '../frame/domain.ts';

export const notifications: Domain = {
  name: 'notifications',
  schema: new URL('./schema.graphql', import.meta.url),
  resolvers: {
    Mutation: {
      markNotificationAsRead(_, { notificationId }, context) {
        const { id } = currentCustomer(context);
        const item = context.bank.state.notifications.find((known) => known.notificationId === notificationId);
        if (item?.customerId !== id) throw forbidden('The message is not this customer’s.');
        item.isRead = true;
        return true;
      },
    },
  },
  // No order changes what the customer was told before.
  histories: (state) => [state.notifications],
  seed({ state }) {
    state.notifications = [];
  },
};
