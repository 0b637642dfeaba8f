/*
 * Asks for the customer's steps in a campaign and returns them as a drawn section, with the
 * loading state and refetch for the page. A failed query without data gives an error section, an
 * empty answer gives no steps, and anything else a titled list. Steps that are already there
 * outlast a later error.
 */
import '../texts';
import { useState } from 'react';
import { View } from 'react-native';
import { DiscoverSectionError } from '#/components/campaignPage/DiscoverSectionError';
import { FOR_TWO_ANSWERS, useBriefWait } from '#/components/hooks/useBriefWait';
import { RewardProgressList } from '#/components/rewardBadges/RewardProgressList';
import { useContentVariables } from '#/core/content/useContentVariables';
import { useQueryState } from '#/core/graphql/useQueryState';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { Text } from '#/designKit/text/Text';
import { useCampaignStepsQuery } from '#/domain/rewards/campaigns/progress.generated';

/** Where the customer stands in the post's campaign; no steps before they have joined it. */
export function useCampaignSteps(invitationCode: string | null | undefined) {
  const t = useTranslation();
  const { locale } = useContentVariables();
  // Without a code the query is skipped, so the empty text is not sent. Cached steps show at once
  // while the network brings newer ones.
  const { data, refetch, ...query } = useQueryState(
    useCampaignStepsQuery({
      variables: { invitationCode: invitationCode ?? '', locale },
      skip: !invitationCode,
      fetchPolicy: 'cache-and-network',
    }),
    ({ campaignSteps }) => campaignSteps,
  );
  // Remembers the first failure for as long as the component lives. It is set while rendering, and
  // the check for hasFailed keeps that from repeating without end.
  const [hasFailed, setHasFailed] = useState(false);
  if (query.hasError && !hasFailed) setHasFailed(true);

  // Only an answer with nothing to show yet is awaited; a refetch behind visible steps does not
  // count as loading.
  const isAwaited = query.isLoading && !data;
  // The post is asked for before them. Whoever tries again waits for the answer.
  const isLoading = useBriefWait(isAwaited, FOR_TWO_ANSWERS) || (isAwaited && hasFailed);
  // A customer who has joined must not read how to begin.
  if (query.hasError && !data) {
    return {
      isLoading,
      refetch,
      steps: <DiscoverSectionError refetch={refetch} backgroundColor={Colors.Primary.white} />,
    };
  }
  if (!data?.length) return { isLoading, refetch };

  const steps = data.map(({ title, description, amount, isDone, isOver }, index) => ({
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
    refetch,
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
