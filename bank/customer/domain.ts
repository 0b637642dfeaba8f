import type { Domain } from '../frame/domain.ts';
import { resolvers } from './resolvers.ts';
import { scenarios } from './scenarios.ts';
import { seed } from './seed.ts';

export const customer: Domain = {
  name: 'customer',
  schema: new URL('./schema.graphql', import.meta.url),
  seed,
  resolvers,
  scenarios,
};
