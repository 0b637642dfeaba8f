/*
 * Turns a joined campaign and its texts into a progress item. It separates the tiers already paid
 * from the next one, adds up the paid rewards and then goes one of two ways: a text without a bar
 * when the campaign has ended or no tier is left, or else a bar towards the next tier.
 */
import { Decimal } from 'decimal.js';
import { formatDecimal } from '#/components/numbers/decimalText';
import { config } from '#/core/config/config';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { formatMessage } from '#/core/texts/formatMessage';
import {
  type ProgressDataType,
  ProgressDataTypeType,
  ProgressStatus,
  staticText,
} from '#/domain/rewards/campaigns/ProgressDataType';
import type { CumulativeSpendCampaignsWithProgressQuery } from './cumulativeSpend.generated';

type Campaign = CumulativeSpendCampaignsWithProgressQuery['cumulativeSpendCampaignsWithProgress'][number];

/**
 * An empty string stands for a date that is not set.
 */
export interface CumulativeProgressData {
  id: string;
  campaignStartsAt: string;
  campaignEndsAt: string;
  promoCampaignCustomerProgress: Omit<NonNullable<Campaign['promoCampaignCustomerProgress']>, '__typename'>;
}

/**
 * All but the title are templates: earned may hold {earned}, the other two {thresholdValue},
 * {rewardValue} and {remaining}.
 */
export interface CumulativeCampaignDisplayData {
  title: string;
  earned: string;
  description: string;
  hasSpend: string;
}

/** The bar runs to the next tier that is not reached yet. */
export function facadeToRewardProgressDataType(
  { id, campaignStartsAt, campaignEndsAt, promoCampaignCustomerProgress }: CumulativeProgressData,
  texts: CumulativeCampaignDisplayData,
  now = Date.now(),
): ProgressDataType {
  const { rewardTiers, rewardTierProgresses } = promoCampaignCustomerProgress;
  const progressOf = (tierId: string) => rewardTierProgresses.find((progress) => progress.tierId === tierId);
  const rewarded = rewardTiers.filter((tier) => progressOf(tier.id)?.rewardedAt);
  // The first unpaid tier in the given order. Nothing is sorted here, so the lowest threshold has
  // to come first. Payment decides, not spending: at 9,000 spent with only the 3,000 tier paid,
  // this is the 8,000 tier.
  const next = rewardTiers.find((tier) => !rewarded.includes(tier));
  const earned = rewarded.reduce((total, { rewardValue }) => total.plus(rewardValue), new Decimal(0));
  const earnedText = earned.isZero() ? undefined : formatMessage(texts.earned, { earned: formatDecimal(earned) });
  // The end moment itself already counts as ended; a date that is not set never does.
  const hasEnded = campaignEndsAt !== '' && Date.parse(campaignEndsAt) <= now;

  const base = {
    thumbnail: { uri: config.contentUrl.replace(/\/content\/graphql$/, '/pictures/shopping-bags.png?w=168') },
    title: staticText(texts.title),
    onPress: () => NavigationService.navigateWithParams(Routes.CumulativeSpendCampaignDetailScreen, { campaignId: id }),
    startDay: campaignStartsAt || undefined,
    // The last moment of its last day.
    periodEndDate: campaignEndsAt,
    campaignId: id,
  };
  if (!next || hasEnded) {
    // Without any tier, nothing is known of the customer's progress.
    const status = hasEnded ? ProgressStatus.Failed : ProgressStatus.Active;
    // One paid tier is enough to complete an ended campaign. It fails only if none was paid.
    return {
      ...base,
      type: ProgressDataTypeType.TextOnly,
      subtitle: earnedText ? staticText(earnedText) : undefined,
      status: rewarded.length > 0 ? ProgressStatus.Completed : status,
      showDaysLeft: false,
    };
  }

  // A tier without a progress entry counts as nothing spent.
  const spent = new Decimal(progressOf(next.id)?.currentValue ?? 0);
  const remaining = Decimal.sub(next.thresholdValue, spent);
  // A reward that is earned comes with the next payout.
  const isUnderWay = !spent.isZero() && remaining.gt(0);
  // With 88.8 of 3,000 spent, the hasSpend text names 2,911.20 as remaining; 1,200 spent gives
  // 1,800 without decimals. With nothing spent or nothing remaining, the description is used.
  const subtitle = formatMessage(isUnderWay ? texts.hasSpend : texts.description, {
    thresholdValue: formatDecimal(next.thresholdValue),
    rewardValue: formatDecimal(next.rewardValue),
    remaining: formatDecimal(remaining, remaining.isInteger() ? 0 : 2),
  });
  // For 1,200 of 3,000 the share is 0.4. The cap at 1 keeps the bar from running over.
  return {
    ...base,
    type: ProgressDataTypeType.Bar,
    percentage: Decimal.min(spent.div(next.thresholdValue), 1),
    isBarRounded: true,
    subtitle: staticText(subtitle),
    bottomText: earnedText ? staticText(earnedText) : undefined,
    status: ProgressStatus.Active,
    showDaysLeft: true,
  };
}
