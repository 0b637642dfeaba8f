import { NavigationService } from '#/core/navigation/NavigationService';
import { NavigationAnimation } from '#/core/navigation/navigationAnimation';
import { opening } from '#/core/navigation/opening';
import { Routes } from '#/core/navigation/routes';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import { useCreditAccountScreenQuery } from '#/domain/credit/credit.generated';
import { useOnboardingCode } from '#/domain/rewards/invitation/invitationCode';
import { useCardFraudNotification } from '#/screens/cards/alerts/fraud/useCardFraudNotification';
import { rememberVerification } from '#/screens/cards/alerts/verification/announcements';
import { useGetRdxPendingRequest } from '#/screens/cards/alerts/verification/useGetRdxPendingRequest';
import {
  useMgmRewardSelectionOverlay,
  usePostOnboardRewardSelectionOverlay,
} from '#/screens/rewards/campaigns/lists/postOnboardRewardChoice';
import { useStructuredAddressMigration } from '#/screens/settings/profile/address/useStructuredAddressMigration';
import { useSplashScreenRotation } from '../splash/useSplashScreenRotation';
import type { LaunchPrompt } from './LaunchPrompt';
import { useAppIconPopup } from './useAppIconPopup';
import { useCardRenewalActivation } from './useCardRenewalActivation';
import { useCardRenewalAddressConfirmation } from './useCardRenewalAddressConfirmation';
import { useCreditApplicationBanner } from './useCreditApplicationBanner';
import { useCvp3Intro } from './useCvp3Intro';
import { useDelinquentCustomerRepay } from './useDelinquentCustomerRepay';
import { useDormancyAccount } from './useDormancyAccount';
import { useForceWalletVerification } from './useForceWalletVerification';
import { useKivPlusWelcome } from './useKivPlusWelcome';
import { useMCVSameNameTransfer } from './useMCVSameNameTransfer';
import { useReceiveMobileUpdatesOverlay } from './useReceiveMobileUpdatesOverlay';

const navAnimation = NavigationAnimation.FromBottom;

function useVerificationPrompt(): LaunchPrompt {
  const dispatch = useTypedDispatch();
  const { firstRdxPendingRequest: request, shouldShowOverlay, loading } = useGetRdxPendingRequest();
  return {
    key: `card verification ${request?.stepUpRequestId}`,
    isLoading: loading,
    isDue: shouldShowOverlay,
    route: Routes.RdxOobVerification,
    open() {
      if (!request) return;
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

function useWalletPrompt(): LaunchPrompt {
  const { shouldShowOverlay, loading, deviceId } = useForceWalletVerification();
  return {
    key: `wallet device ${deviceId}`,
    isLoading: loading,
    isDue: shouldShowOverlay,
    route: Routes.ForceWalletVerification,
    open: opening(Routes.ForceWalletVerification),
  };
}

function useRepaymentPrompt(): LaunchPrompt {
  const { shouldShowOverlay: dpdDueDays } = useDelinquentCustomerRepay();
  // The same reading that the home screen has under way, so that its end is known here too.
  const { loading } = useCreditAccountScreenQuery();
  return {
    key: 'overdue repayment',
    isLoading: loading || dpdDueDays === null,
    isDue: Boolean(dpdDueDays),
    route: Routes.ForceDelinquentCustomerRepay,
    open: opening(Routes.ForceDelinquentCustomerRepay, { dpdDueDays: dpdDueDays ?? undefined }),
  };
}

function useRewardChoicePrompt(): LaunchPrompt {
  const referral = useMgmRewardSelectionOverlay();
  const campaigns = usePostOnboardRewardSelectionOverlay();
  const hasJustJoined = useTypedSelector(({ onboarding }) => onboarding.wasFinishPostOnboardingAlreadyCalled);
  const code = useOnboardingCode(!hasJustJoined);
  const groupId = referral.shouldShow ? referral.mgmGroupId : campaigns.groupId;
  return {
    key: 'reward choice',
    isLoading: code.isLoading || referral.isLoading || campaigns.isLoading,
    isDue: referral.shouldShow || campaigns.shouldShow,
    route: Routes.PostOnboardCampaignsScreen,
    open() {
      if (groupId) NavigationService.navigateWithParams(Routes.PostOnboardCampaignsScreen, { groupId, navAnimation });
    },
  };
}

function useProgrammePrompt(): LaunchPrompt {
  const { shouldShowOverlay, shouldShowCvp3DebitIntroOverlay, isLoading } = useCvp3Intro();
  const route = shouldShowOverlay ? Routes.CVP3Intro : Routes.CVP3DebitIntro;
  return {
    key: 'reward programme',
    canWait: true,
    isLoading,
    isDue: shouldShowOverlay || shouldShowCvp3DebitIntroOverlay,
    route,
    open: opening(route, { navAnimation }),
  };
}

function useSplashPrompt(): LaunchPrompt {
  const { shouldShowOverlay, splashScreen, isReferral, isLoading } = useSplashScreenRotation();
  return {
    key: isReferral ? 'referral splash' : 'splash',
    isLoading,
    isDue: shouldShowOverlay,
    route: Routes.DashboardSplash,
    canWait: !isReferral,
    isInvitation: !isReferral,
    open() {
      if (splashScreen) NavigationService.navigateWithParams(Routes.DashboardSplash, { splashScreen });
    },
  };
}

/**
 * What may open over the home screen by itself. Money at risk comes first, then what the bank needs from the
 * customer, then what they may choose, and invitations last. A customer with many matters meets them over several logins.
 */
export function useLaunchPromptList(): readonly LaunchPrompt[] {
  const address = useStructuredAddressMigration();
  const renewalAddress = useCardRenewalAddressConfirmation();
  const renewedCard = useCardRenewalActivation();
  const ownTransfers = useMCVSameNameTransfer();
  const creditApplication = useCreditApplicationBanner();
  const appIcon = useAppIconPopup();
  const mobileUpdates = useReceiveMobileUpdatesOverlay();

  return [
    useVerificationPrompt(),
    useFraudAlertPrompt(),
    useWalletPrompt(),
    {
      key: 'dormant account',
      isLoading: false,
      isDue: useDormancyAccount().shouldShowOverlay,
      route: Routes.DormancyAccountWelcomeBack,
      open: opening(Routes.DormancyAccountStack, { screen: 'DormancyAccountWelcomeBack' }),
    },
    {
      key: 'address',
      canWait: true,
      isLoading: address.isLoading,
      isDue: address.shouldShowOverlay,
      route: Routes.StructuredAddressMigration,
      open: opening(Routes.StructuredAddressMigration, { navAnimation }),
    },
    useRepaymentPrompt(),
    useRewardChoicePrompt(),
    {
      key: 'renewal address',
      canWait: true,
      isLoading: renewalAddress.isLoading,
      isDue: renewalAddress.shouldShowOverlay,
      route: Routes.CardRenewalVerifyAddress,
      open: opening(Routes.CardRenewalVerifyAddress, { navAnimation }),
    },
    {
      key: 'renewed card',
      canWait: true,
      isLoading: renewedCard.isLoading,
      isDue: renewedCard.shouldShowOverlay,
      route: Routes.CardRenewalActivated,
      open: opening(Routes.CardRenewalActivated, { navAnimation }),
    },
    {
      key: 'own transfers',
      canWait: true,
      isLoading: ownTransfers.isLoading,
      isDue: ownTransfers.shouldShowOverlay,
      route: Routes.MCVTransferLimitRestrictionScreen,
      restDays: 7,
      open: opening(Routes.MCVSameNameTransferStack, { screen: 'MCVTransferLimitRestrictionScreen', navAnimation }),
    },
    {
      key: 'credit application',
      canWait: true,
      isLoading: creditApplication.isLoading,
      isDue: creditApplication.shouldShowOverlay,
      route: Routes.CreditAccountCreationHome,
      restDays: 1,
      open: opening(Routes.CreditAccountCreationHome, { navAnimation }),
    },
    useProgrammePrompt(),
    useSplashPrompt(),
    {
      key: 'mobile updates',
      canWait: true,
      isLoading: mobileUpdates.isLoading,
      isDue: mobileUpdates.shouldShowOverlay,
      route: Routes.ReceiveMobileUpdates,
      isInvitation: true,
      open: opening(Routes.ReceiveMobileUpdates, { navAnimation }),
    },
    {
      key: 'app icon',
      canWait: true,
      isLoading: appIcon.isLoading,
      isDue: appIcon.shouldShowOverlay,
      route: Routes.AppIconScreen,
      restDays: Number.POSITIVE_INFINITY,
      isInvitation: true,
      open: opening(Routes.AppIconScreen, { navAnimation }),
    },
    useKivPlusWelcome(),
  ];
}
