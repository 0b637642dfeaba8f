/*
 * Asks at login whether the customer is enrolled, and answers false when the flag is off or
 * missing, the field is null or the request fails.
 */
import type { FeatureFlags } from '#/core/flags/FeatureFlags';
import { apolloClient } from '#/core/graphql/apolloClient';
import { Journey, Logger, Squad } from '#/core/log/Logger';
import { GetPcloEnrollmentStatusDuringLoginDocument } from './kivPicks.generated';

declare module '#/core/flags/FeatureFlags' {
  interface CustomerFlagNames {
    reward_hub_v2: true;
  }
}

/** Never fails a login. */
export async function getIsPCLOEnrolledDuringLogin(customerFeatureFlags: FeatureFlags | null): Promise<boolean> {
  if (!customerFeatureFlags?.reward_hub_v2?.enabled) return false;
  try {
    // With `errorPolicy` 'none' a GraphQL error rejects as a network error does, so both end in
    // the catch, are logged and give false.
    const { data } = await apolloClient.query({
      query: GetPcloEnrollmentStatusDuringLoginDocument,
      errorPolicy: 'none',
    });
    return data.customer.isPCLOEnrolled ?? false;
  } catch (error) {
    Logger.error(
      "Failed to get the customer's PCLO enrollment status during login",
      { error },
      { squad: Squad.CARDS, journey: Journey.KIV_PICKS_ENROLMENT },
    );
    return false;
  }
}
