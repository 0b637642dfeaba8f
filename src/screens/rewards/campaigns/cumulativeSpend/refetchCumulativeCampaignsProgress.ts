/*
 * Reads the joined campaigns from the network and so renews the cached list.
 */
import { apolloClient } from '#/core/graphql/apolloClient';
import { CumulativeSpendCampaignsWithProgressDocument } from './cumulativeSpend.generated';

/**
 * The variables must equal ENROLLED, or a different cache entry is renewed.
 */
export const JOINED_CAMPAIGNS = {
  query: CumulativeSpendCampaignsWithProgressDocument,
  variables: { filter: { enrolled: true } },
};

export const refetchCumulativeCampaignsProgress = () =>
  apolloClient.query({ ...JOINED_CAMPAIGNS, fetchPolicy: 'network-only' });
