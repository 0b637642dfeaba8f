/*
 * Picks the entry screen by a chain of checks in which the first match wins: an active account,
 * then a submitted offboarding, then a signup with something to show. Whoever matches none gets
 * the introduction.
 */
import { type RouteName, Routes } from '#/core/navigation/routes';
import { isActiveInvestmentAccountStatus } from '#/domain/investments/isActiveInvestmentAccountStatus';
import { shouldShowSubmittedOnboardingFormTracker } from './state/accountState';
import type { InvestmentsState } from './state/investmentsSlice';

/** Where a customer enters the investments: the hub is only for those with an open account. */
export function getFirstScreen({ accountStatus, signup, offboarding }: InvestmentsState): RouteName {
  // An active customer sees the approval page until its success has been acknowledged, and the hub
  // from then on.
  if (isActiveInvestmentAccountStatus(accountStatus))
    return signup.acknowledgedSuccess ? Routes.InvestmentsHub : Routes.InvestmentsApplicationApproved;
  // Reached only without an active account, so a submitted offboarding alone does not keep a
  // customer from the hub.
  if (offboarding.isOffboardSubmitted) return Routes.InvestmentsOffboardingSubmitted;
  const hasStatus =
    signup.isContinueOnboardingForm ||
    shouldShowSubmittedOnboardingFormTracker(accountStatus, signup.acknowledgedRejection);
  return hasStatus ? Routes.InvestmentsSignupStatus : Routes.InvestmentsSignupIntro;
}
