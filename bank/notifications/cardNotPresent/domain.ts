import { currentCustomer } from '../../customer/customer.ts';
import { printedMoney } from '../../documents/printed.ts';
import type { Domain } from '../../frame/domain.ts';
import { tellOfDeed } from '../../identity/stepUp.ts';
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
        const { bank } = context;
        const customer = currentCustomer(context);
        if (setCnpPreference(bank, customer.id, input)) {
          const { threshold = 0 } = cnpPreferenceOf(bank, customer.id);
          const money = printedMoney(threshold, 'HKD');
          tellOfDeed(bank, customer, {
            en: `Get no alerts for online card payments of up to ${money}`,
            zh: `不再接收 ${money} 或以下網上卡交易的通知`,
          });
        }
        return true;
      },
    },
  },
};
