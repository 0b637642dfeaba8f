/*
 * Gathers the schema, resolvers, texts and upload route of the base domain, with its starting
 * state and a scenario that switches flags for one customer.
 */
import type { Domain } from '../frame/domain.ts';
import { NEWER_SCREEN_FLAGS, setCustomerFlag } from './flags.ts';
import { districtTexts } from './reference/districts.ts';
import { occupationTexts } from './reference/occupations.ts';
import { resolvers } from './resolvers.ts';
import { uploadRoute } from './uploads.ts';

export const base: Domain = {
  name: 'base',
  schema: new URL('./schema.graphql', import.meta.url),
  resolvers,
  texts: { ...districtTexts, ...occupationTexts },
  routes: [uploadRoute],
  seed({ state }) {
    // The functions in flags.ts read and write inside this object, so it has to be seeded before a
    // scenario applies.
    state.flags = { global: {}, byCustomer: {} };
    state.uploads = [];
  },
  scenarios: [
    {
      name: 'classic',
      group: 'Flags',
      description: 'Turns off the flags of the newer screens.',
      apply(bank, { id }) {
        for (const name of NEWER_SCREEN_FLAGS) setCustomerFlag(bank, id, name, false);
      },
    },
  ],
};
