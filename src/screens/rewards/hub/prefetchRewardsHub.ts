/*
 * Starts the hub's queries ahead of its screen: a summary for each earning category, then the
 * customer's campaigns and registered codes. The variables come from earningsOf, which the
 * buttons' own queries use too, so a change there reaches both.
 */
import { prefetch } from '#/core/graphql/prefetch';
import { MonthlySummariesDocument } from '#/domain/activities/summary/summaries.generated';
import { GetPersonalizedCampaignSlugsDocument } from '#/domain/rewards/campaigns/eligibleCampaigns.generated';
import { RegisteredInvitationCodesDocument } from '#/domain/rewards/campaigns/registration/registration.generated';
import { EARNING_CATEGORIES, earningsOf } from './actions/earnings';

/** What the customer has earned comes first. */
export function prefetchRewardsHub() {
  prefetch(
    ...EARNING_CATEGORIES.map((category) => ({ query: MonthlySummariesDocument, variables: earningsOf(category) })),
    { query: GetPersonalizedCampaignSlugsDocument },
    { query: RegisteredInvitationCodesDocument },
  );
}
