import type { Domain } from '../frame/domain.ts';
import { dueSettlements } from './activities.ts';
import { pictureTexts } from './pictures.ts';
import { resolvers } from './resolvers.ts';

export const activities: Domain = {
  name: 'activities',
  schema: new URL('./schema.graphql', import.meta.url),
  resolvers,
  texts: pictureTexts,
  dueWork: dueSettlements,
  histories: ({ activities, ledger }) => [activities, ledger.postings],
  seed({ state }) {
    state.ledger = { postings: [], holds: [] };
    state.activities = [];
  },
};
