/*
 * Invites a customer to link a Zephyr account when their chosen welcome reward calls for one.
 * Three sources must agree before it shows: the shared hints context, the thirty-day display hook,
 * and the reward choice together with the membership lookup. The button opens the screen for
 * adding the account.
 */
import './texts';
import { use } from 'react';
import { RewardSelectionRewardType } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { useRefereeRewardSelection } from '#/screens/onboarding/invitation/refereeReward';
import { usePersonalZephyrInfo } from '#/screens/rewards/zephyr/membership/usePersonalZephyrInfo';
import { HintBox } from './HintBox';
import { HintsContext } from './HintsContext';
import { useZephyrShowForThirtyDays } from './useZephyrShowForThirtyDays';

const openLinking = () => NavigationService.push(Routes.ZephyrAddAccountForCampaignEnrollScreen, {});

/** For a customer who chose miles as their welcome reward, and has given nowhere to send them. */
export function ZephyrInsightsBox() {
  const t = useTranslation();
  const { isQuiet } = use(HintsContext);
  const { shouldKeepShowing } = useZephyrShowForThirtyDays();
  const { refereeRewardSelection } = useRefereeRewardSelection();
  const hasChosenMiles = refereeRewardSelection === RewardSelectionRewardType.Zephyr;
  // The reward choice has to be read first, because this hook takes its inverse as an argument.
  const { accountExists, isLoading, hasMembershipError } = usePersonalZephyrInfo(!hasChosenMiles);
  // Loading and errors keep the box hidden because a missing account is not yet proven then, and
  // someone already linked could be asked again. The return comes after all the hooks, since React
  // needs them to run in the same order on each render.
  if (!isQuiet || !shouldKeepShowing || !hasChosenMiles || accountExists || isLoading || hasMembershipError)
    return null;

  return (
    <HintBox
      type="blue"
      title={t('discover.zephyr.insightBox.title')}
      description={t('discover.zephyr.insightBox.desc')}
      buttons={[{ label: t('common.view'), onPress: openLinking }]}
    />
  );
}
