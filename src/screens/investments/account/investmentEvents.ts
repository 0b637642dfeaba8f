import { getInvalidateInvestmentRelatedQueries } from '#/core/events/getInvalidateInvestmentRelatedQueries';
import type { ServerEventHandlers } from '#/core/events/ServerEvent';
import { afterOlderAnswers } from '#/core/graphql/afterOlderAnswers';
import { apolloClient, invalidateCacheAndRefetchQueries } from '#/core/graphql/apolloClient';
import { Event } from '#/core/graphql/schema.generated';
import type { AppThunk } from '#/core/state/types';
import { STATUSES_FOR_LISTING } from '#/domain/accounts/accountRules';
import { AccountsDocument } from '#/domain/accounts/accounts.generated';
import { InvestmentAccountProfileQuestionAnswersDocument } from '../profile/questions/profileAnswers.generated';
import { getInvestmentPermissions, refreshInvestmentAccount } from '../state/accountState';

/** The bank answers them with nothing until there is an account. */
const ACCOUNT_FIELDS = ['investmentAccountAdditionalDocuments', 'getInvestmentAccountTierProgress'] as const;

/** A product's page in front offers what the customer may buy from now on. */
const refreshEligibility = () =>
  void apolloClient.refetchQueries({
    include: 'active',
    onQueryUpdated: ({ queryName }) => queryName === 'InvestmentProductEligibilityList',
  });

const investmentAccountUpdatedEventHandler = (): AppThunk<Promise<unknown>> => (dispatch) => {
  afterOlderAnswers(['investmentAccountProductEligilibityList'], refreshEligibility);
  refreshEligibility();
  return Promise.all([
    dispatch(refreshInvestmentAccount()),
    dispatch(getInvestmentPermissions()),
    apolloClient.query({
      query: AccountsDocument,
      variables: { subAccountsFilter: { statuses: STATUSES_FOR_LISTING } },
      fetchPolicy: 'network-only',
    }),
    // They may have been changed over a lost answer. A form that shows them must not lose its entries, so they stay
    // until the new ones are there.
    apolloClient.query({ query: InvestmentAccountProfileQuestionAnswersDocument, fetchPolicy: 'network-only' }),
  ]).then(() => invalidateCacheAndRefetchQueries(ACCOUNT_FIELDS));
};

// Throttled, so that an order that fills piece by piece still shows while it does.
const refreshHoldings = getInvalidateInvestmentRelatedQueries('throttle');

export const investmentEvents: ServerEventHandlers = {
  [Event.InvestmentAccountUpdatedEvent]: [investmentAccountUpdatedEventHandler],
  [Event.InvestmentHoldingsUpdatedEvent]: [refreshHoldings],
};

export const catchUpOnInvestments = () => {
  refreshHoldings();
  invalidateCacheAndRefetchQueries(ACCOUNT_FIELDS);
};
