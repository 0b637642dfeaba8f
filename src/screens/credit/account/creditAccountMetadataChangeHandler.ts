/*
 * Keeps credit data current: a server event invalidates the listed fields and refetches, and
 * catchUpOnCredit rereads the mounted credit queries on demand.
 */
import type { ServerEventHandler } from '#/core/events/ServerEvent';
import { apolloClient, invalidateCacheAndRefetchQueries } from '#/core/graphql/apolloClient';

export const creditAccountMetadataChangeHandler: ServerEventHandler = () => () => {
  invalidateCacheAndRefetchQueries([
    'creditAccountMetadata',
    'creditAccount',
    'creditAccountApplications',
    'getCustomerLoanEligibilityCheck',
    'limitIncreaseApplications',
  ]);
};

export const catchUpOnCredit = () =>
  apolloClient.refetchQueries({
    include: 'active',
    // Returning true refetches a query and false leaves it alone, so other active queries are not
    // reloaded.
    onQueryUpdated: ({ queryName }) => FOLLOW_EVENTS.includes(queryName),
  });

const FOLLOW_EVENTS: (string | undefined)[] = [
  'GetCreditAccountMetadata',
  'CreditAccountScreen',
  'CreditAccountApplications',
];
