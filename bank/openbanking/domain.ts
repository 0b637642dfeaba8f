import { currentCustomer } from '../customer/customer.ts';
import type { Domain } from '../frame/domain.ts';
import { type ConsentInput, OTHER_BANKS, redeemCode, startConsent } from './consents.ts';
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
      getConsumerBanks: (_, { locale }: { locale?: string }) =>
        OTHER_BANKS.map((other) => ({ ...other, bankName: locale === 'ZH_HK' ? other.zh : other.en })),
    },
    Mutation: {
      createConsumerAccountConsent(_, { input }: { input: ConsentInput }, context) {
        const { consentId, state } = startConsent(context.bank, currentCustomer(context).id, input);
        return { consentId, redirectUri: `${context.origin}${OTHER_BANK_PATH}?state=${state}` };
      },
      createConsentToken: (_, grant: { code: string; bankId: string }, context) =>
        redeemCode(context.bank, currentCustomer(context).id, grant),
    },
  },
};
