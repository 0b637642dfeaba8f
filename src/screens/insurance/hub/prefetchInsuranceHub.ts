import { apolloClient } from '#/core/graphql/apolloClient';
import { BancassurancePolicyListDocument } from '#/domain/insurance/insurance.generated';

/** The screen joins this request, and asks again if it has failed. */
export function prefetchInsuranceHub() {
  void Promise.allSettled([
    apolloClient.query({ query: BancassurancePolicyListDocument, fetchPolicy: 'network-only' }),
  ]);
}
