import { apolloClient } from '#/core/graphql/apolloClient';
import { GetUnrespondedNotificationsDocument, RdxPendingValidationRequestsDocument } from './alerts.generated';

export const refetchCardAlerts = () =>
  apolloClient.refetchQueries({
    include: 'active',
    onQueryUpdated: ({ query }) =>
      query === GetUnrespondedNotificationsDocument || query === RdxPendingValidationRequestsDocument,
  });
