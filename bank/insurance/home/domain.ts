import type { Domain } from '../../frame/domain.ts';
import { today } from '../policies.ts';
import { buyPolicy } from '../purchase.ts';
import { content, highlights } from './content.ts';
import { quoteHome, quoteHomeInDetail, underwriteHome } from './homeCover.ts';

export const homeCover: Domain = {
  name: 'homeCover',
  schema: new URL('./schema.graphql', import.meta.url),
  content,
  texts: highlights.texts,
  routes: [highlights.route],
  resolvers: {
    Query: {
      homeFastQuote: (_, { input }) => quoteHome(input),
      homeDetailQuote: (_, { input }, { bank }) => quoteHomeInDetail(input, today(bank)),
    },
    Mutation: {
      applyForHome: (_, { requestId, input, amount }, context) =>
        buyPolicy(context, {
          operation: 'applyForHome',
          requestId,
          productId: 'HOME',
          confirmedAmount: amount,
          underwrite: (bank) => underwriteHome(input, today(bank)),
        }),
    },
  },
};
