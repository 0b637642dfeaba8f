/*
 * Gathers the matters that may open by themselves into one ordered list of prompts with a common
 * shape. Each hook wraps a feature's own data hook and tells whether it is still loading, whether
 * it is due, and how to open it. All four run in every render, as hooks must, and the place in the
 * list alone decides which goes first.
 */
import { NavigationService } from '#/core/navigation/NavigationService';
import { NavigationAnimation } from '#/core/navigation/navigationAnimation';
import { Routes } from '#/core/navigation/routes';
import { useTypedDispatch } from '#/core/state/hooks';
import { useCardFraudNotification } from '#/screens/cards/alerts/fraud/useCardFraudNotification';
import { rememberVerification } from '#/screens/cards/alerts/verification/announcements';
import { useGetRdxPendingRequest } from '#/screens/cards/alerts/verification/useGetRdxPendingRequest';
import {
  useMgmRewardSelectionOverlay,
  usePostOnboardRewardSelectionOverlay,
} from '#/screens/rewards/campaigns/lists/postOnboardRewardChoice';
import { useStructuredAddressMigration } from '#/screens/settings/profile/address/useStructuredAddressMigration';
import type { LaunchPrompt } from './LaunchPrompt';

const navAnimation = NavigationAnimation.FromBottom;

function useVerificationPrompt(): LaunchPrompt {
  const dispatch = useTypedDispatch();
  const { firstRdxPendingRequest: request, shouldShowOverlay, loading } = useGetRdxPendingRequest();
  return {
    key: `verification ${request?.stepUpRequestId}`,
    isLoading: loading,
    isDue: shouldShowOverlay,
    route: Routes.RdxOobVerification,
    open() {
      if (!request) return;
      // The id is recorded before the screen opens.
      dispatch(rememberVerification(request.stepUpRequestId));
      NavigationService.navigateWithParams(Routes.RdxOobVerification, request);
    },
  };
}

function useFraudAlertPrompt(): LaunchPrompt {
  const { firstPrioCNINotification: alert, loading } = useCardFraudNotification();
  return {
    key: `fraud alert ${alert?.caseId}`,
    isLoading: loading,
    isDue: alert !== undefined,
    route: Routes.TransactionReviewDetails,
    open() {
      if (!alert) return;
      NavigationService.navigateWithParams(Routes.TransactionReviewStack, {
        screen: 'TransactionReviewDetails',
        params: alert,
      });
    },
  };
}

function useAddressPrompt(): LaunchPrompt {
  const { shouldShowOverlay, isLoading } = useStructuredAddressMigration();
  return {
    key: 'address',
    isLoading,
    isDue: shouldShowOverlay,
    route: Routes.StructuredAddressMigration,
    open: () => NavigationService.navigateWithParams(Routes.StructuredAddressMigration, { navAnimation }),
  };
}

/**
 * Joins two sources under one key, so that showing either uses up the prompt for both.
 */
function useRewardChoicePrompt(): LaunchPrompt {
  const referral = useMgmRewardSelectionOverlay();
  const campaigns = usePostOnboardRewardSelectionOverlay();
  // The referral wins when both are due: with group A from the referral and B from the campaigns,
  // A opens.
  const groupId = referral.shouldShow ? referral.mgmGroupId : campaigns.groupId;
  return {
    key: 'reward choice',
    isLoading: referral.isLoading || campaigns.isLoading,
    isDue: referral.shouldShow || campaigns.shouldShow,
    route: Routes.PostOnboardCampaignsScreen,
    open() {
      if (groupId) NavigationService.navigateWithParams(Routes.PostOnboardCampaignsScreen, { groupId, navAnimation });
    },
  };
}

/** What may open over the home screen by itself, the most urgent first. */
export const useLaunchPromptList = (): readonly LaunchPrompt[] => [
  useVerificationPrompt(),
  useFraudAlertPrompt(),
  useAddressPrompt(),
  useRewardChoicePrompt(),
];
