/*
 * Runs the enrolments query for the given statuses and reshapes its result for the screens.
 * `enrolments` stays undefined until data arrives, so an empty list means that none matched.
 */
import { CasaNewFundEnrolmentStatus } from '#/core/graphql/schema.generated';
import { useCasaNewFundCampaignEnrolmentsV6Query } from './enrolments.generated';

export const CASA_NEW_FUND_CAMPAIGN_ACTIVE_ENROLMENT_STATUSES: CasaNewFundEnrolmentStatus[] = [
  CasaNewFundEnrolmentStatus.Active,
];

export function useCasaNewFundCampaignEnrolments({ statuses }: { statuses: CasaNewFundEnrolmentStatus[] }) {
  const { data, loading, error, refetch } = useCasaNewFundCampaignEnrolmentsV6Query({
    variables: { filter: { statuses } },
  });
  return { enrolments: data?.casaNewFundCampaignEnrolmentsV6, isLoading: loading, hasError: Boolean(error), refetch };
}
