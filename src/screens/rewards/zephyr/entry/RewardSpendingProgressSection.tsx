/*
 * Shows progress cards for the enrolled miles campaigns, with a placeholder while they load. The
 * list comes from one hook and the general eligible campaigns from another, and both have a say in
 * whether the section appears.
 */
import '../texts';
import { View } from 'react-native';
import { useRefetchOnReturn } from '#/core/navigation/useRefetchOnReturn';
import { useTranslation } from '#/core/texts/useTranslation';
import { NonScrollableList } from '#/designKit/moduleContainer/NonScrollableList';
import { Text } from '#/designKit/text/Text';
import { useEligibleCampaign } from '#/domain/rewards/campaigns/useEligibleCampaign';
import { ProgressItem, RewardSpendingProgressLoading } from '../../campaigns/progress/card/ProgressItem';
import { RewardsHubProgressCard } from '../../campaigns/progress/card/RewardsHubProgressCard';
import { shouldHideProgress } from '../../campaigns/records/shouldHideProgress';
import { useEnrolledZephyrCampaigns } from '../campaigns/useEnrolledZephyrCampaigns';

/** The joined campaigns whose miles are still to come. Shows nothing without any. */
export function RewardSpendingProgressSection() {
  const t = useTranslation();
  // These items are already in the shape that the progress card takes as its props.
  const { zephyrCampaigns, isLoading, refetch } = useEnrolledZephyrCampaigns();
  const { eligibleCampaigns } = useEligibleCampaign();
  // The first reading comes with the queries themselves.
  useRefetchOnReturn(refetch);

  // Asked before the loading check, so a hidden section does not flash its placeholder. Having
  // miles campaigns is passed on as the reason to stay visible.
  if (shouldHideProgress({ keepVisible: zephyrCampaigns.length > 0, campaigns: eligibleCampaigns })) return null;
  if (isLoading) return <RewardSpendingProgressLoading />;
  // Tested after loading, because until then an empty list may just mean that no answer has come.
  if (zephyrCampaigns.length === 0) return null;
  return (
    <View>
      <Text type="H3MediumBlack" role="heading" mx="L" mb="L">
        {t('cards.zephyr.reward.spendingProgress.title')}
      </Text>
      <NonScrollableList
        data={zephyrCampaigns}
        keyExtractor={({ index }) => `zephyrCampaign_${index}`}
        renderItem={({ item }) => (
          <ProgressItem>
            <RewardsHubProgressCard {...item} />
          </ProgressItem>
        )}
      />
    </View>
  );
}
