import type { Domain } from '../../frame/domain.ts';
import { content } from './content.ts';
import { dueMiles, forgetMiles, milesToCome } from './miles.ts';
import { resolvers } from './resolvers.ts';
import { seedSavedPersons } from './savedPersons.ts';

export const travelCover: Domain = {
  name: 'travelCover',
  schema: new URL('./schema.graphql', import.meta.url),
  seed: seedSavedPersons,
  resolvers,
  content,
  dueWork: dueMiles,
  closure: { close: forgetMiles, milesToCome },
};
