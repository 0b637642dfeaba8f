import type { Domain } from '../frame/domain.ts';
import { resolvers } from './resolvers.ts';
import { roomRoutes } from './rooms.ts';

export const service: Domain = {
  name: 'service',
  schema: new URL('./schema.graphql', import.meta.url),
  resolvers,
  routes: roomRoutes,
  seed({ state }) {
    state.service = { isServiceHour: true, callTokens: [], videoCalls: [], videoCases: [] };
  },
};
