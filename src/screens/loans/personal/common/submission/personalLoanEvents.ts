/*
 * Ties three server events of a personal loan to the work that they set off. Each one runs the
 * loan cache invalidation and refetches the aggregated customer loans. Activation also refetches
 * activities and balances, which the other two leave alone.
 */
import type { ServerEventHandlers } from '#/core/events/ServerEvent';
import { invalidateCacheAndRefetchQueries } from '#/core/graphql/apolloClient';
import { refetchActivitiesAndBalances } from '#/core/graphql/refetchActivitiesAndBalances';
import { invalidateCacheForPersonalLoanQueriesHandler } from '#/domain/loans/cacheInvalidation';

const refreshLists = () => invalidateCacheAndRefetchQueries(['aggregatedCustomerLoans']);
const handlers = [invalidateCacheForPersonalLoanQueriesHandler, refreshLists];

/** These hold from the login on: a decision can come long after the application. */
export const personalLoanEvents: ServerEventHandlers = {
  PersonalLoanAccountActivatedEvent: [...handlers, () => refetchActivitiesAndBalances()],
  PersonalLoanApplicationUpdatedEvent: handlers,
  PersonalLoanApplicationTerminatedEvent: handlers,
};
