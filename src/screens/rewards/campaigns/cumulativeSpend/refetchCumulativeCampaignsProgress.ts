import { apolloClient } from '#/core/graphql/apolloClient';
import { CumulativeSpendCampaignsWithProgressDocument } from './cumulativeSpend.generated';

export const refetchCumulativeCampaignsProgress = () =>
  apolloClient.query({
    query: CumulativeSpendCampaignsWithProgressDocument,
    variables: { filter: { enrolled: true } },
    fetchPolicy: 'network-only',
  });
