import { type RouteName, Routes } from '#/core/navigation/routes';
import {
  isActiveInvestmentAccountStatus,
  shouldShowSubmittedOnboardingFormTracker,
} from '#/store/investments/accountState';
import type { InvestmentsState } from '#/store/investments/investmentsSlice';

/** Where a customer enters the investments: the hub is only for those with an open account. */
export function getFirstScreen({ accountStatus, signup, offboarding }: InvestmentsState): RouteName {
  if (isActiveInvestmentAccountStatus(accountStatus))
    return signup.acknowledgedSuccess ? Routes.InvestmentsHub : Routes.InvestmentsApplicationApproved;
  if (offboarding.isOffboardSubmitted) return Routes.InvestmentsOffboardingSubmitted;
  const hasStatus =
    signup.isContinueOnboardingForm ||
    shouldShowSubmittedOnboardingFormTracker(accountStatus, signup.acknowledgedRejection);
  return hasStatus ? Routes.InvestmentsSignupStatus : Routes.InvestmentsSignupIntro;
}
