import '../texts';
import { View } from 'react-native';
import { FOR_TWO_ANSWERS, useBriefWait } from '#/components/hooks/useBriefWait';
import { RewardProgressList } from '#/components/rewardBadges/RewardProgressList';
import { useContentVariables } from '#/core/content/useContentVariables';
import { useTranslation } from '#/core/texts/useTranslation';
import { Text } from '#/designKit/text/Text';
import { useCampaignStepsQuery } from '#/domain/rewards/campaigns/progress.generated';

/** Where the customer stands in the post's campaign; no steps before they have joined it. */
export function useCampaignSteps(invitationCode: string | null | undefined) {
  const t = useTranslation();
  const { locale } = useContentVariables();
  const { data, loading } = useCampaignStepsQuery({
    variables: { invitationCode: invitationCode ?? '', locale },
    skip: !invitationCode,
    fetchPolicy: 'cache-and-network',
  });
  // The post is asked for before them.
  const isLoading = useBriefWait(loading && !data, FOR_TWO_ANSWERS);
  if (!data?.campaignSteps.length) return { isLoading };

  const steps = data.campaignSteps.map(({ title, description, amount, isDone, isOver }, index) => ({
    id: String(index),
    title,
    description: description ?? undefined,
    denomination: 'hkd' as const,
    amount,
    earned: isDone,
    dimmed: isOver,
  }));
  return {
    isLoading,
    steps: (
      <View>
        <Text type="H4BoldBlack" role="heading">
          {t('discover.featured.steps')}
        </Text>
        <RewardProgressList steps={steps} />
      </View>
    ),
  };
}
