import type { Domain } from '../../frame/domain.ts';
import { downloadRoute, dueChecks } from './attachments.ts';
import { dueReplies } from './automaticAgent.ts';
import { channelRoutes } from './channels.ts';
import { resolvers } from './resolvers.ts';
import { scenarios, seedChats } from './seed.ts';

export const chat: Domain = {
  name: 'chat',
  schema: new URL('./schema.graphql', import.meta.url),
  resolvers,
  routes: [...channelRoutes, downloadRoute],
  scenarios,
  seed: seedChats,
  dueWork: (bank) => [...dueReplies(bank), ...dueChecks(bank)],
};
