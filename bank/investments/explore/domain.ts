import type { Domain } from '../../frame/domain.ts';

/** How the markets are browsed: lists, filters, sectors, themes and search. */
export const explore: Domain = {
  name: 'explore',
  schema: new URL('./schema.graphql', import.meta.url),
};
