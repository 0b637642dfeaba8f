import { EventTaggingAttributeName } from '#/core/analytics/EventTaggingAttributeName';
import { Tagger } from '#/core/analytics/Tagger';
import { askAndOpen } from '#/core/graphql/prefetch';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { RampletEntryPoints, RampletEvents, rampletTaggings } from '#/screens/accounts/ramplet/rampletTaggings';
import { navigateToTimeDepositOpening } from '#/screens/accounts/timeDeposits/navigateToTimeDepositOpening';
import { TimeDepositEntryPoints } from '#/screens/accounts/timeDeposits/timeDepositTaggings';
import { trackTimeDepositEntry } from '#/screens/accounts/timeDeposits/trackTimeDepositEntry';
import { askForInvestments } from '#/screens/investments/hub/prefetchInvestmentsHub';

export function goToAccounts() {
  NavigationService.navigateWithParams(Routes.AccountHome);
}

export function goToAddMoney() {
  NavigationService.navigateWithParams(Routes.PullFundsFlow, undefined);
}

export function goToGoals() {
  NavigationService.navigateWithParams(Routes.AccountHome, { section: 'goals' });
}

export function goToInvestments() {
  askAndOpen(askForInvestments, () =>
    NavigationService.navigateWithParams(Routes.InvestmentsStack, { screen: 'InvestmentsHub' }),
  );
}

export function goToTimeDeposits() {
  NavigationService.navigateWithParams(Routes.AccountHome, { section: 'timeDeposits' });
}

export function goToMainAccount() {
  NavigationService.navigateWithParams(Routes.MainAccountDetail);
}

export function goToCreateTimeDeposit() {
  trackTimeDepositEntry(TimeDepositEntryPoints.TIME_DEPOSIT_HUB_ENTRY_ACCOUNT_LIST);
  navigateToTimeDepositOpening();
}

export function goToNewFundsDirect() {
  Tagger.track(rampletTaggings[RampletEvents.RAMPLET_SIGN_UP_SCREEN], {
    [EventTaggingAttributeName.EntryPoint]:
      RampletEntryPoints.RAMPLET_DASHBOARD_SCREEN_ACCOUNT_DETAIL_PLACE_ANOTHER_BUTTON,
  });
  NavigationService.navigateWithParams(Routes.CasaNewFundStack, { screen: 'CasaNewFundDirect', params: {} });
}

function trackEnrollmentTagging() {
  Tagger.track(rampletTaggings[RampletEvents.RAMPLET_ACCOUNT_SCREEN], {
    [EventTaggingAttributeName.EntryPoint]: RampletEntryPoints.RAMPLET_DASHBOARD_SCREEN_RAMPLET_ACCOUNT,
  });
}

export function goToEnrolment(targetId: string) {
  trackEnrollmentTagging();
  NavigationService.navigateWithParams(Routes.CasaNewFundStack, {
    screen: 'CasaNewFundEnrolment',
    params: { targetId },
  });
}
