/*
 * Converts card and investment campaigns, with their texts, into the progress items that the
 * rewards pages draw, and picks out the card campaigns whose miles are still due. Card campaigns
 * become a bar of spend against target that can end in failure. Investment campaigns become text
 * items through one shared builder, and their type decides the period end and the status. The time
 * is a parameter that defaults to the present, so one call judges its dates by a single moment.
 */
import '../texts';
import { Decimal } from 'decimal.js';
import { isFuture } from '#/components/dates/comparisons';
import { toHongKongTime } from '#/components/dates/hongKongTime';
import { addCommas } from '#/components/numbers/decimalText';
import { formatCurrency } from '#/components/numbers/money';
import { InvestmentZephyrCampaignType } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { getImage } from '#/designKit/theme/getImage';
import { getDaysCount, hasEnded } from '#/domain/rewards/campaigns/getDaysCount';
import {
  type ProgressDataType,
  ProgressDataTypeType,
  type ProgressItemBase,
  ProgressStatus,
  staticText,
} from '#/domain/rewards/campaigns/ProgressDataType';
import type {
  ZephyrCashbackCampaignsQuery,
  ZephyrInvestmentCampaignsQuery,
  ZephyrProgressContentQuery,
} from '#/domain/rewards/zephyr/zephyrCampaigns.generated';

/**
 * These types follow the generated query results, so a change to the queries shows up here at
 * compile time.
 */
export type CardMilesCampaign = ZephyrCashbackCampaignsQuery['zephyrCampaignsV2'][number];
export type InvestmentMilesCampaign = ZephyrInvestmentCampaignsQuery['zephyrInvestmentCampaigns'][number];
export type ZephyrCampaignContent = ZephyrProgressContentQuery['zephyrProgressContent'][number];

type ProgressTexts = Pick<
  ZephyrCampaignContent,
  'spendProgressTitle' | 'spendProgressSubTitle' | 'bottomText' | 'spendAchievedPendingRewardsTooltip'
>;

type SpendRecord = Pick<
  NonNullable<CardMilesCampaign['customerEligibleSpendRecord']>,
  'isZephyrLegacyCampaign' | 'mileageRewardDate' | 'appVisibilityEndDate'
>;
type WithSpendRecord = { customerEligibleSpendRecord?: SpendRecord | null };

/** The card campaigns whose miles are still to come. */
export const getNotYetRewardedZephyrCampaigns = <Campaign extends WithSpendRecord>(
  campaigns: readonly Campaign[] | null | undefined,
  now = Date.now(),
): Campaign[] =>
  (campaigns ?? []).filter(({ customerEligibleSpendRecord: record }) => {
    // Without a record the customer has not joined, so no miles are due.
    if (!record) return false;
    // Legacy records go by the reward date, the others by the end of their visibility in the app.
    // A campaign drops out once that date has passed.
    return isFuture(record.isZephyrLegacyCampaign ? record.mileageRewardDate : record.appVisibilityEndDate, now);
  });

/**
 * Works out reached, over and lost from the spend and the end date, then lets those three choose
 * the text, status and tooltip.
 */
export function facadeCashbackCampaignToProgressDataType(
  campaign: CardMilesCampaign,
  content: ProgressTexts & Pick<ZephyrCampaignContent, 'thumbnailUrl'>,
  now = Date.now(),
): ProgressDataType {
  const { campaignId, targetSpend, mileageRewardValue } = campaign;
  // A campaign without a spend record counts as nothing spent.
  const spent = campaign.customerEligibleSpendRecord?.totalEligibleSpend ?? 0;
  const periodEndDate = campaign.endDate;
  const isReached = spent >= targetSpend;
  const isOver = hasEnded(periodEndDate, now);
  // Reaching the target before the end is enough: with a target of 10,000, a spend of 10,000 stays
  // active after the end date, while 9,999 becomes failed.
  const isLost = isOver && !isReached;
  // The figures that the content's texts can name. The amount spent carries its currency, while
  // the target is a bare number with commas.
  const values = {
    totalEligibleSpend: formatCurrency(spent, 'HKD'),
    targetSpend: addCommas(targetSpend),
    rewardValue: addCommas(mileageRewardValue),
  };

  // The share is capped at 1, so 2,500 of 10,000 fills a quarter of the bar and 12,000 just fills
  // it. The days left disappear once the campaign has ended.
  return {
    type: ProgressDataTypeType.Bar,
    percentage: Decimal.min(Decimal.div(spent, targetSpend), 1),
    isBarRounded: true,
    thumbnail: { uri: content.thumbnailUrl },
    title: staticText(content.spendProgressTitle),
    subtitle: staticText(content.spendProgressSubTitle, values),
    bottomText: isLost
      ? { type: 'appText', key: 'cards.zephyr.campaign.missed' }
      : staticText(content.bottomText, values),
    status: isLost ? ProgressStatus.Failed : ProgressStatus.Active,
    periodEndDate,
    showDaysLeft: !isOver,
    campaignId,
    onPress: () => NavigationService.navigateWithParams(Routes.ZephyrCashbackCampaignDetailScreen, { campaignId }),
    tooltip: isReached ? { icon: 'timer', description: content.spendAchievedPendingRewardsTooltip } : undefined,
  };
}

/**
 * The reward value is optional, and the item shows 0 when it is absent.
 */
type InvestmentRecord = Pick<
  InvestmentMilesCampaign,
  'campaignId' | 'targetSpend' | 'milesEarned' | 'hasPendingRewards' | 'endDate'
> & { mileageRewardValue?: number | null };

/** The last month ends with the campaign. */
const endOfMonthIn = (campaign: { endDate: string }, now: number) =>
  [toHongKongTime(now).endOf('month').toISOString(), campaign.endDate].sort()[0];

/**
 * Builds the item for both one-off and recurring investment campaigns. The caller decides the
 * period end and status; the rest comes from the campaign and its texts.
 */
function toInvestmentItem(
  campaign: InvestmentRecord,
  texts: ProgressTexts,
  { periodEndDate, status }: Pick<ProgressItemBase, 'periodEndDate' | 'status'>,
  now: number,
): ProgressDataType {
  const { campaignId, targetSpend, milesEarned, mileageRewardValue, hasPendingRewards } = campaign;
  // The day count runs to the period end, or to the campaign's end if there is no period.
  const values = {
    milesEarned: addCommas(milesEarned),
    targetSpend: addCommas(targetSpend),
    rewardValue: addCommas(mileageRewardValue ?? 0),
    // A number of days, whatever its name says.
    endDate: String(getDaysCount(periodEndDate ?? campaign.endDate, undefined, now)),
  };
  // A text item carries no percentage, so progress shows through the numbers in its texts. The
  // tooltip depends on hasPendingRewards and not on the target.
  return {
    type: ProgressDataTypeType.TextOnly,
    thumbnail: getImage('circleCash'),
    title: staticText(texts.spendProgressTitle),
    subtitle: staticText(texts.spendProgressSubTitle, values),
    bottomText: staticText(texts.bottomText, values),
    periodEndDate,
    showDaysLeft: true,
    campaignId,
    onPress: () => NavigationService.navigateWithParams(Routes.ZephyrInvestmentCampaignDetailScreen, { campaignId }),
    status,
    tooltip: hasPendingRewards ? { icon: 'timer', description: texts.spendAchievedPendingRewardsTooltip } : undefined,
  };
}

/** Investing in general goes on without an end; the bonus is counted month by month. */
export const facadeInvestmentsRecurringCampaignToProgressDataType = (
  campaignType: InvestmentZephyrCampaignType,
  campaign: InvestmentRecord,
  texts: ProgressTexts,
  now = Date.now(),
): ProgressDataType =>
  toInvestmentItem(
    campaign,
    texts,
    {
      periodEndDate: campaignType === InvestmentZephyrCampaignType.BonusUsage ? endOfMonthIn(campaign, now) : undefined,
      status: ProgressStatus.Rolling,
    },
    now,
  );

export function facadeInvestmentsCampaignToProgressDataType(
  campaignType: InvestmentZephyrCampaignType,
  campaign: InvestmentRecord,
  texts: ProgressTexts,
  now = Date.now(),
): ProgressDataType | undefined {
  switch (campaignType) {
    case InvestmentZephyrCampaignType.Acquisition:
      return toInvestmentItem(
        campaign,
        texts,
        {
          periodEndDate: campaign.endDate,
          status: ProgressStatus.Active,
        },
        now,
      );
    // Both types are rolling. Usage has no period end, while BonusUsage takes the earlier of the
    // Hong Kong month's end and the campaign's end. Those two are sorted as text, which gives the
    // right order as long as endDate is also an ISO time in UTC.
    case InvestmentZephyrCampaignType.Usage:
    case InvestmentZephyrCampaignType.BonusUsage:
      return facadeInvestmentsRecurringCampaignToProgressDataType(campaignType, campaign, texts, now);
    default:
      // A type not listed above yields no item, so callers must handle undefined.
      return undefined;
  }
}
