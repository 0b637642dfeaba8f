/*
 * Registers saved payees with the bank: their resolvers, seed data, history of remembered names,
 * and the names listed for a customer. The scenario turns on the payee lock for the customer it is
 * applied to.
 */
import type { Domain } from '../../frame/domain.ts';
import { namesOf } from './knownNames.ts';
import { payeesOf, setPayeeLock } from './payees.ts';
import { resolvers } from './resolvers.ts';
import { seedPayees } from './seed.ts';

export const payees: Domain = {
  name: 'payees',
  schema: new URL('./schema.graphql', import.meta.url),
  resolvers,
  seed: seedPayees,
  histories: ({ rememberedNames }) => [rememberedNames],
  listedNames: (bank, customerId) => payeesOf(bank, customerId).flatMap(namesOf),
  scenarios: [
    {
      name: 'payee-lock',
      group: 'Money',
      description: 'The registration of new payees is switched off.',
      apply: (bank, { id }) => setPayeeLock(bank, id, true),
    },
  ],
};
