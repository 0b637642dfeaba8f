import type { Domain } from '../frame/domain.ts';
import { forgeRockRoutes } from './forgeRock.ts';
import { keycloakRoutes } from './keycloak.ts';
import { relayRoute } from './relay.ts';
import { resolvers } from './resolvers.ts';
import { scenarios } from './scenarios.ts';
import { seed } from './seed.ts';
import { authenticate, letSessionsRunOut } from './tokens.ts';

const providerRoutes = [...forgeRockRoutes, ...keycloakRoutes];

export const identity: Domain = {
  name: 'identity',
  schema: new URL('./schema.graphql', import.meta.url),
  routes: [...providerRoutes, relayRoute(providerRoutes)],
  resolvers,
  scenarios,
  seed,
  authenticate,
  closure: { close: letSessionsRunOut },
};
