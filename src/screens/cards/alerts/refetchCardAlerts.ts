import { apolloClient } from '#/core/graphql/apolloClient';

/** By name: the client watches its own rewritten copy of each document. */
export const refetchCardAlerts = () =>
  apolloClient.refetchQueries({
    include: 'active',
    onQueryUpdated: ({ queryName }) =>
      queryName === 'GetUnrespondedNotifications' || queryName === 'RdxPendingValidationRequests',
  });
