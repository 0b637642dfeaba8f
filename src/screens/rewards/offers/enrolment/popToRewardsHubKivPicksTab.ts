/*
 * Returns to the rewards hub with the KivPicks tab requested, for the enrolment and offer screens.
 */
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { RewardsHubTab } from '../../hub/RewardsHubTab';

export const popToRewardsHubKivPicksTab = () =>
  NavigationService.popTo(Routes.RewardsHubHome, { tab: RewardsHubTab.kivPicks });
