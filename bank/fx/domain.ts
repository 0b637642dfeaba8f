import { invalidInput } from '../frame/BankError.ts';
import type { Domain } from '../frame/domain.ts';
import { CURRENCIES, HKD_PER_UNIT, isCurrency } from './rates.ts';

export const fx: Domain = {
  name: 'fx',
  schema: new URL('./schema.graphql', import.meta.url),
  resolvers: {
    Query: {
      referenceRate(_, { currency }, { bank }) {
        if (!isCurrency(currency)) throw invalidInput('There is no rate for this currency.');
        return { rate: HKD_PER_UNIT[currency], timestamp: bank.clock.now().toISOString() };
      },
    },
    Customer: { supportedCurrenciesInfo: () => CURRENCIES.map((currency) => ({ currency })) },
  },
};
