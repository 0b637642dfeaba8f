/*
 * Turns a customer's spend record into the key and value rows of a progress table, picked by
 * campaign type. The titles come from the campaign's content and the figures from the record,
 * where a missing record or amount counts as zero.
 */
import '../texts';
import { addCommas } from '#/components/numbers/decimalText';
import { amountWithCurrency } from '#/components/numbers/money';
import { InvestmentZephyrCampaignType } from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';
import type { CampaignDetailsContent } from '../../campaigns/details/CampaignDetailsContent';

type Options = {
  type: InvestmentZephyrCampaignType;
  campaignDetailsContent: CampaignDetailsContent;
  eligibleSpendRecord?: {
    totalEligibleSpend?: number | null;
    eligibleSpend?: number | null;
    totalMilesEarned?: number | null;
  } | null;
};

const inHkd = (amount: number | null | undefined) => amountWithCurrency(amount ?? 0, 'HKD');
const row = (keyTitle: string, value: string) => ({ keyTitle, value, dynamicFlex: { key: 1, value: 1 } });

export function useGetZephyrInvestmentsCampaignsProgressTable({
  type,
  campaignDetailsContent: { progressTableKey1, progressTableKey2 },
  eligibleSpendRecord,
}: Options) {
  const t = useTranslation();
  // Built before the type is checked, though the bonus table alone shows it.
  const miles = t('investments.zephyr.campaign.milesUnit', {
    rewardValue: addCommas(eligibleSpendRecord?.totalMilesEarned ?? 0),
  });
  if (type === InvestmentZephyrCampaignType.Usage) {
    return [row(progressTableKey1, inHkd(eligibleSpendRecord?.totalEligibleSpend))];
  }
  // The bonus reads eligibleSpend, where plain usage reads totalEligibleSpend.
  if (type === InvestmentZephyrCampaignType.BonusUsage) {
    return [row(progressTableKey1, inHkd(eligibleSpendRecord?.eligibleSpend)), row(progressTableKey2, miles)];
  }
  // Other types, such as Acquisition, give undefined and not an empty list, so a caller must allow
  // for no table.
  return undefined;
}
