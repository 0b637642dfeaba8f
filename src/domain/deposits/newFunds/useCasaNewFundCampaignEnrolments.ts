import { CasaNewFundEnrolmentStatus } from '#/core/graphql/schema.generated';
import { useQueryState } from '#/core/graphql/useQueryState';
import { useCasaNewFundCampaignEnrolmentsV6Query } from './enrolments.generated';

export const CASA_NEW_FUND_CAMPAIGN_ACTIVE_ENROLMENT_STATUSES: CasaNewFundEnrolmentStatus[] = [
  CasaNewFundEnrolmentStatus.Active,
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
