import type { Domain } from '../../frame/domain.ts';
import { policiesOf } from '../policies.ts';
import { buyPolicy } from '../purchase.ts';
import { content, highlights } from './content.ts';
import { checkNotCovered, quoteHome, quoteHomeInDetail, underwriteHome } from './homeCover.ts';

export const homeCover: Domain = {
  name: 'homeCover',
  schema: new URL('./schema.graphql', import.meta.url),
  content,
  texts: highlights.texts,
  routes: [highlights.route],
  resolvers: {
    Query: {
      homeFastQuote: (_, { input }) => quoteHome(input),
      homeDetailQuote: (_, { input }, { bank }) => quoteHomeInDetail(input, bank.clock.today()),
    },
    Mutation: {
      applyForHome: (_, { requestId, input, amount, paymentMethod }, context) =>
        buyPolicy(context, {
          operation: 'applyForHome',
          requestId,
          productId: 'HOME',
          confirmedAmount: amount,
          confirmedMethod: paymentMethod,
          underwrite(bank, { id }) {
            const terms = underwriteHome(input, bank.clock.today());
            checkNotCovered(terms, policiesOf(bank, id, 'HOME'));
            return terms;
          },
        }),
    },
  },
};
