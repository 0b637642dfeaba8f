import { highPrecisionSumValues } from '#/components/numbers/highPrecisionSumValues';
import { Tagger } from '#/core/analytics/Tagger';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { dashboardTaggings } from '../../dashboardTaggings';
import type { FeatureCardHookResult } from '../../wallet/FeatureCardHookResult';
import type { RewardFeatureCardDetailProps } from './RewardFeatureCardDetail';
import type { RewardFeatureCardTaglineProps } from './RewardFeatureCardTagline';

type Summary = { items: readonly { hkdEquivalent?: number | null }[] };
type Summaries = Partial<
  Record<'interestSummaryCasa' | 'interestSummaryTimeDeposit' | 'cashbackSummary' | 'promotionsSummary', Summary>
>;

/** Nothing earned is 0; a summary that is missing is unknown. */
const earnedIn = (summary: Summary | undefined) => summary && (summary.items[0]?.hkdEquivalent ?? 0);

/** Unknown as soon as one part is. */
function sumOf(...parts: (number | undefined)[]): number | undefined {
  const known = parts.filter((part) => part !== undefined);
  return known.length === parts.length ? highPrecisionSumValues(known) : undefined;
}

function openRewards() {
  Tagger.track(dashboardTaggings.reward_card_clicked);
  NavigationService.navigateWithParams(Routes.RewardsHubHome, { source: 'Dashboard' });
}

/** The parts add up to what the rewards hub shows: its interest is that of accounts and time deposits together. */
export function useRewardCard(
  data: { customer: Summaries } | undefined,
): FeatureCardHookResult<RewardFeatureCardDetailProps, RewardFeatureCardTaglineProps> {
  const customer = data?.customer;
  const interestEarning = sumOf(
    earnedIn(customer?.interestSummaryCasa),
    earnedIn(customer?.interestSummaryTimeDeposit),
  );
  const cashBackEarning = earnedIn(customer?.cashbackSummary);
  const cashRewardEarning = earnedIn(customer?.promotionsSummary);
  return {
    show: true,
    detailProps: { cashBackEarning, cashRewardEarning, interestEarning },
    taglineProps: { totalReward: sumOf(interestEarning, cashBackEarning, cashRewardEarning) },
    onPress: openRewards,
  };
}
