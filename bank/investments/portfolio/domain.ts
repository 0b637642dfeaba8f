/*
 * Connects the portfolio fields of the GraphQL schema to the functions that work them out from the
 * bank's state. The queries and the mutation find the customer through the request context,
 * whereas the fields on Customer take the id of the object they hang on. The resolvers keep no
 * figures of their own.
 */
import { currentCustomer } from '../../customer/customer.ts';
import type { Domain } from '../../frame/domain.ts';
import { activeInvestmentAccountOf } from '../signUp/investmentAccounts.ts';
import { reviewTiers } from '../tiers/tierReview.ts';
import { latestValueOf, portfolioSummaryOf } from './portfolioValue.ts';
import { stockHoldingDetailsOf, stockHoldingsBySector } from './stockHoldings.ts';
import { balancesInHkd, orderedFromDeposits, totalAssetsOf } from './totalAssets.ts';

export const portfolio: Domain = {
  name: 'portfolio',
  schema: new URL('./schema.graphql', import.meta.url),
  seed: reviewTiers,
  resolvers: {
    Query: {
      investmentPortfolioLatestValue: (_, __, context) => latestValueOf(context.bank, currentCustomer(context).id),
      portfolioSummary(_, __, context) {
        const { id } = currentCustomer(context);
        // Without an active investment account the summary is null. investmentPortfolioLatestValue
        // has no such gate and answers with its sums even then.
        return activeInvestmentAccountOf(context.bank, id) ? portfolioSummaryOf(context.bank, id) : null;
      },
      stockHoldingsBySector: (_, __, context) => stockHoldingsBySector(context.bank, currentCustomer(context).id),
      stockHoldingDetailsV2: (_, { input }, context) =>
        stockHoldingDetailsOf(context.bank, currentCustomer(context).id, input.ric),
    },
    Customer: {
      assets: ({ id }, _, { bank }) => totalAssetsOf(bank, id),
      orderedFromDeposits: ({ id }, _, { bank }) => orderedFromDeposits(bank, id),
      aggregatedBalancesInHKD: ({ id }, _, { bank }) => balancesInHkd(bank, id),
    },
    Mutation: {
      notifyInvestmentLogin: (_, __, context) => Boolean(currentCustomer(context)),
    },
  },
};
