import { apolloClient, invalidateCacheAndRefetchQueries } from '#/core/graphql/apolloClient';
import type { CreatePriceAlertInput } from '#/core/graphql/schema.generated';
import type { Submission } from '#/core/submission/Submission';
import { done } from '#/core/submission/Submission';
import type { PriceAlertFragment } from './priceAlerts.generated';
import { CreatePriceAlertDocument } from './priceAlerts.generated';

export const createPriceAlert: Submission<CreatePriceAlertInput, PriceAlertFragment> = {
  name: 'CreatePriceAlert',

  async send(input, requestId) {
    const { data } = await apolloClient.mutate({
      mutation: CreatePriceAlertDocument,
      variables: { input, requestId },
      context: { requestId },
    });
    return data?.createPriceAlert && done(data.createPriceAlert);
  },

  refresh: () => invalidateCacheAndRefetchQueries(['fxPriceAlerts']),
};
