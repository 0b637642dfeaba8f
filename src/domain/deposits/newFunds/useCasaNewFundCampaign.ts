import { CasaNewFundCampaignStatusV6, CurrencyCode } from '#/core/graphql/schema.generated';
import { useQueryState } from '#/core/graphql/useQueryState';
import { type CasaNewFundCampaignV6Query, useCasaNewFundCampaignV6Query } from '../products/products.generated';

export const CASA_NEW_FUND_CAMPAIGN_STATUS_FILTER = [CasaNewFundCampaignStatusV6.Activated];

export type Campaign = CasaNewFundCampaignV6Query['casaNewFundCampaignV6'][number];

const hkdFirst = (a: Campaign, b: Campaign) =>
  Number(b.denomination === CurrencyCode.HKD) - Number(a.denomination === CurrencyCode.HKD);

const withPhasesInOrder = (campaign: Campaign): Campaign => ({
  ...campaign,
  campaignPhases: [...campaign.campaignPhases].sort((a, b) => a.startDay - b.startDay),
});

/** The running campaigns of Ramplet, the bonus for new funds. */
export function useCasaNewFundCampaign() {
  const { data, ...status } = useQueryState(
    useCasaNewFundCampaignV6Query({
      variables: { filter: { statuses: CASA_NEW_FUND_CAMPAIGN_STATUS_FILTER } },
    }),
    ({ casaNewFundCampaignV6 }) => casaNewFundCampaignV6,
  );
  const running = (data ?? []).map(withPhasesInOrder).sort(hkdFirst);
  const campaigns: Partial<Record<CurrencyCode, Campaign>> = Object.fromEntries(
    running.map((campaign) => [campaign.denomination, campaign]),
  );

  return {
    campaigns,
    denominations: [...new Set(running.map(({ denomination }) => denomination))],
    upToRewards: { cashInterestRate: Math.max(0, ...running.map(({ upToReward }) => upToReward.cashInterestRate)) },
    ...status,
  };
}
