/*
 * Adds a GraphQL schema to the bank, without resolvers or seed data.
 */
import type { Domain } from '../../frame/domain.ts';

export const investmentEnumerations: Domain = {
  name: 'investmentEnumerations',
  schema: new URL('./schema.graphql', import.meta.url),
};
