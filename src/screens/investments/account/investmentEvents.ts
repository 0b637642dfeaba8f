import { getInvalidateInvestmentRelatedQueries } from '#/core/events/getInvalidateInvestmentRelatedQueries';
import type { ServerEventHandlers } from '#/core/events/ServerEvent';
import { apolloClient } from '#/core/graphql/apolloClient';
import { Event } from '#/core/graphql/schema.generated';
import { STATUSES_FOR_LISTING } from '#/store/deposits/accountRules';
import { AccountsDocument } from '#/store/deposits/accounts.generated';
import { GetCustomerInvestmentAccountDocument } from '#/store/investments/investmentAccount.generated';

const investmentAccountUpdatedEventHandler = () =>
  Promise.all([
    apolloClient.query({ query: GetCustomerInvestmentAccountDocument, fetchPolicy: 'network-only' }),
    apolloClient.query({
      query: AccountsDocument,
      variables: { subAccountsFilter: { statuses: STATUSES_FOR_LISTING } },
      fetchPolicy: 'network-only',
    }),
  ]);

export const investmentEvents: ServerEventHandlers = {
  [Event.InvestmentAccountUpdatedEvent]: [investmentAccountUpdatedEventHandler],
  // Throttled, so that an order that fills piece by piece still shows while it does.
  [Event.InvestmentHoldingsUpdatedEvent]: [getInvalidateInvestmentRelatedQueries('throttle')],
};
