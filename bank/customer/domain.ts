import type { Domain } from '../frame/domain.ts';
import { giveUpEmail } from './contacts.ts';
import { resolvers } from './resolvers.ts';
import { scenarios } from './scenarios.ts';
import { seed } from './seed.ts';

export const customer: Domain = {
  name: 'customer',
  schema: new URL('./schema.graphql', import.meta.url),
  seed,
  resolvers,
  scenarios,
  closure: {
    close(bank, customerId) {
      const customer = bank.state.customers[customerId];
      if (customer) giveUpEmail(bank, customer);
    },
  },
};
