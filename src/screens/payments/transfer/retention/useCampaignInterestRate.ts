import { CASA_NEW_FUND_CAMPAIGN_STATUS_FILTER } from '#/domain/deposits/newFunds/useCasaNewFundCampaign';
import { useCasaNewFundCustomerSegmentV6Query, useNewFundCampaignPricingsQuery } from './retention.generated';

/** The best bonus rate that the customer's segment gets on new funds in this currency. */
export function useCampaignInterestRate(currency: string, skip = false) {
  const variables = { filter: { statuses: CASA_NEW_FUND_CAMPAIGN_STATUS_FILTER } };
  const campaigns = useNewFundCampaignPricingsQuery({ variables, skip });
  const customer = useCasaNewFundCustomerSegmentV6Query({ skip });
  const isLoading = campaigns.loading || customer.loading;

  const campaign = campaigns.data?.casaNewFundCampaignV6.find(({ denomination }) => denomination === currency);
  if (skip || isLoading || !campaign) return { cashInterestRate: undefined, isLoading };

  const segment = customer.data?.customer.casaNewFundCustomerSegmentV6 ?? '';
  const rates = campaign.campaignPhases
    .flatMap(({ campaignPricings }) => campaignPricings ?? [])
    .filter(({ customerSegments }) => customerSegments.includes(segment))
    .map(({ cashBonusInterestRate }) => cashBonusInterestRate ?? 0);
  return { cashInterestRate: Math.max(0, ...rates), isLoading };
}
