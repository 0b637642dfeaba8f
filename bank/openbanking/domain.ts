import { currentCustomer } from '../customer/customer.ts';
import type { Domain } from '../frame/domain.ts';
import { OTHER_BANKS, redeemCode, startConsent } from './consents.ts';
import { OTHER_BANK_PATH, otherBankRoutes } from './otherBankPage.ts';

export const openbanking: Domain = {
  name: 'openbanking',
  schema: new URL('./schema.graphql', import.meta.url),
  routes: otherBankRoutes,
  seed({ state }) {
    state.consumerConsents = [];
  },
  resolvers: {
    Query: {
      getConsumerBanks: (_, { locale }) =>
        OTHER_BANKS.map((other) => ({ ...other, bankName: locale === 'ZH_HK' ? other.zh : other.en })),
    },
    Mutation: {
      createConsumerAccountConsent(_, { input }, context) {
        const { consentId, state } = startConsent(context.bank, currentCustomer(context).id, input);
        return { consentId, redirectUri: `${context.origin}${OTHER_BANK_PATH}?state=${state}` };
      },
      createConsentToken: (_, grant, context) => redeemCode(context.bank, currentCustomer(context).id, grant),
    },
  },
};
