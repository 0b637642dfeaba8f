import { CasaNewFundEnrolmentStatus } from '#/core/graphql/schema.generated';
import { useQueryState } from '#/core/graphql/useQueryState';
import { useCasaNewFundCampaignEnrolmentsV6Query } from './enrolments.generated';

/** One on which the bank still decides already holds its money, and counts among those that a customer may have. */
export const CASA_NEW_FUND_CAMPAIGN_ACTIVE_ENROLMENT_STATUSES: CasaNewFundEnrolmentStatus[] = [
  CasaNewFundEnrolmentStatus.Active,
  CasaNewFundEnrolmentStatus.Pending,
];

export const CASA_NEW_FUND_CAMPAIGN_COMPLETED_ENROLMENT_STATUSES: CasaNewFundEnrolmentStatus[] = [
  CasaNewFundEnrolmentStatus.Completed,
];

export function useCasaNewFundCampaignEnrolments({ statuses }: { statuses: CasaNewFundEnrolmentStatus[] }) {
  const { data: enrolments, ...status } = useQueryState(
    useCasaNewFundCampaignEnrolmentsV6Query({
      variables: { filter: { statuses } },
    }),
    (data) => data.casaNewFundCampaignEnrolmentsV6,
  );
  return { enrolments, ...status };
}
