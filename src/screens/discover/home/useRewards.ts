/*
 * Turns the eligible campaigns into the words of the rewards entry card, and supplies the press
 * that opens the hub.
 */
import './texts';
import { useBriefWait } from '#/components/hooks/useBriefWait';
import { CampaignEnrolment } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { useEligibleCampaign } from '#/domain/rewards/campaigns/useEligibleCampaign';

/** What waits for the customer in the rewards hub. */
export function useRewards() {
  const t = useTranslation();
  const { eligibleCampaigns, isLoading, refetch } = useEligibleCampaign();
  // Waits only with no campaigns on hand, so a reload that still has some does not blank the
  // words.
  const isKnown = !useBriefWait(isLoading && eligibleCampaigns.length === 0);
  const count = eligibleCampaigns.filter(({ enrolmentStatus }) => enrolmentStatus === CampaignEnrolment.Open).length;
  // A count of 0 gives none, 1 gives one, and 3 gives many with "3" filled in. While unknown, many
  // is used as well, and the card keeps it invisible.
  const content =
    count > 1 || !isKnown
      ? t('discover.rewards.entry.many', { count: String(count) })
      : t(count === 1 ? 'discover.rewards.entry.one' : 'discover.rewards.entry.none');
  const open = () => NavigationService.navigateWithParams(Routes.RewardsHubHome, { source: 'Discover' });
  return { content, isKnown, open, refetch };
}
