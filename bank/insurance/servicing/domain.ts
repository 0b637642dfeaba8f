import type { Domain } from '../../frame/domain.ts';
import { claimPageRoutes } from './claimPage.ts';
import { dueClaimWork } from './claims.ts';
import { insurancePosts } from './posts.ts';
import { resolvers } from './resolvers.ts';
import { scenarios } from './scenarios.ts';
import { seed } from './seed.ts';

/** What a customer does with a policy that they hold. */
export const policyServicing: Domain = {
  name: 'policyServicing',
  schema: new URL('./schema.graphql', import.meta.url),
  content: { posts: insurancePosts },
  seed,
  resolvers,
  scenarios,
  routes: claimPageRoutes,
  dueWork: dueClaimWork,
};
