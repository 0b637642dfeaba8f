/*
 * Asks the bank for the active campaigns of one type and compares their ids with the ids held in
 * texts.
 */
import { PromoCampaignCampaignTypeEnum } from '#/core/graphql/schema.generated';
import { useOptionalText } from '#/core/texts/optionalText';
import { useGetCustomerRewardCampaignsQuery } from '#/domain/cards/feeWaiver/feeWaiver.generated';

/**
 * Keys of texts, not ids; the id is the text found under the key.
 */
export const NTB_CVP_CAMPAIGN_ID_KEYS = [
  'cards.cvp.campaign.ntb.cashBack.campaignId',
  'cards.cvp.campaign.ntb.zephyr.campaignId',
] as const;

export const PAYROLL_CVP_CAMPAIGN_ID_KEYS = [
  'cards.cvp.campaign.payroll.cashBack.campaignId',
  'cards.cvp.campaign.payroll.zephyr.campaignId',
] as const;

const filter = { activeOnly: true, campaignType: PromoCampaignCampaignTypeEnum.Cvp };

/**
 * Whether the programmes' offers run for new customers, and for those who are paid here. An offer needs both of its
 * campaigns.
 */
export function useIsCvpCampaignEnabled() {
  const optionalText = useOptionalText();
  const { data, loading, error } = useGetCustomerRewardCampaignsQuery({ variables: { filter } });
  // Empty while loading and after a failure without data, so both offers then read as off. Check
  // isLoading and error before taking that for an answer.
  const activeIds = data?.getCustomerRewardCampaigns.map(({ id }) => id) ?? [];
  // Ids must match exactly, hence the trim.
  const areActive = (keys: readonly string[]) => keys.every((key) => activeIds.includes(optionalText(key).trim()));

  return {
    isNtbCvpEnabled: areActive(NTB_CVP_CAMPAIGN_ID_KEYS),
    isPayrollCvpEnabled: areActive(PAYROLL_CVP_CAMPAIGN_ID_KEYS),
    isLoading: loading,
    error,
  };
}
