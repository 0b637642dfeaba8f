/*
 * Decides whether a campaign can be joined: at least one denomination is on offer and no active
 * enrolment exists.
 */
import { useCasaNewFundCampaign } from '#/domain/deposits/newFunds/useCasaNewFundCampaign';
import {
  CASA_NEW_FUND_CAMPAIGN_ACTIVE_ENROLMENT_STATUSES,
  useCasaNewFundCampaignEnrolments,
} from '#/domain/deposits/newFunds/useCasaNewFundCampaignEnrolments';

/** A finished enrolment is no bar to joining again. */
export function useHasAvailableNewFundsCampaign() {
  const campaigns = useCasaNewFundCampaign();
  const running = useCasaNewFundCampaignEnrolments({ statuses: CASA_NEW_FUND_CAMPAIGN_ACTIVE_ENROLMENT_STATUSES });
  // Enrolments that are still undefined give false, so nothing is offered before the list is
  // known.
  return {
    isLoading: campaigns.isLoading || running.isLoading,
    hasAvailableCampaign: campaigns.denominations.length > 0 && running.enrolments?.length === 0,
  };
}
