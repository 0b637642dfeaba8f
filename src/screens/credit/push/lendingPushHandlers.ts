import { isCustomerFeatureFlagEnabled } from '#/core/flags/isCustomerFeatureFlagEnabled';
import { PersonalLoanType } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import type { PushHandler } from '#/core/push/PushHandler';

export const creditApplicationDocumentsNeeded: PushHandler = (_, { open }) => open(Routes.CreditAccountCreationHome);

/** The loading screen goes on to the credit home by itself, unless a loan of the sign-up is waiting. */
export const creditApprovalPushHandler: PushHandler = ({ isRead }, { open }) =>
  open(isRead ? Routes.CreditAccountHomeV2 : Routes.CreditApprovedNotificationLoadingScreen);

export const creditSpentPushHandler: PushHandler = (_, { open }) => open(Routes.CreditAccountHomeV2);

export const creditSpentCliEligiblePushHandler: PushHandler = (_, { open }) => open(Routes.CreditAccountDetails);

export const creditLimitIncreasePushHandler: PushHandler = (_, { open }) =>
  open(Routes.CreditLimitIncreaseNotificationScreen);

export const loanOfferCreatedPushHandler: PushHandler =
  ({ data }, { open }) =>
  (_, getState) => {
    if (!isCustomerFeatureFlagEnabled(getState().app.customerFeatureFlags)('loan_offer_v2')) return;
    open(Routes.LoanOnCardLoanOfferScreen, {
      paramsType: 'loan_offer_id',
      loanOfferId: data?.loanOfferId ?? '',
      onDismiss: () => NavigationService.popTo(Routes.Dashboard),
    });
  };

export const loanOfferCreatedWithoutSDPushHandler: PushHandler = (_, { open }) =>
  open(Routes.CashLoc, { onCompleteJourney: () => NavigationService.popTo(Routes.LoanHubHome) });

export const loanoncardLoanOnboardingInactivityReminderPushHandler: PushHandler = (_, { navigateToDashboard }) =>
  navigateToDashboard();

export const personalLoanActivatedPushHandler: PushHandler = ({ data }, { open }) =>
  data?.loanId ? open(Routes.PersonalLoanDetailsScreen, { loanId: data.loanId }) : open(Routes.LoanOnCardListV2);

export const personalLoanApprovedOfferPushHandler: PushHandler = ({ data }, { open }) => {
  if (data?.applicationId) open(Routes.PersonalLoanOfferIntroScreen, { applicationId: data.applicationId });
};

export const personalLoanContinueApplicationPushHandler: PushHandler = ({ data }, { open }) => {
  if (data?.loanType === PersonalLoanType.BalanceConsolidation) open(Routes.BalconApplicationStack);
};

export const personalLoanDocumentUploadPushHandler: PushHandler = ({ data }, { open }) => {
  const applicationId = data?.applicationId;
  if (applicationId) open(Routes.CreditDocumentsUploadJourney, { type: 'PERSONAL_LOAN', applicationId });
};

/** One page shows a loan on the credit line in each state: waiting for documents, running or turned down. */
export const openLoanOfPush: PushHandler = ({ data }, { open }) => {
  if (data?.locId) open(Routes.LoanApplicationScreen, { locId: data.locId });
};

export const openPersonalLoanApplicationOfPush: PushHandler = ({ data }, { open }) => {
  if (data?.applicationId) open(Routes.PersonalLoanApplicationDetailsScreen, { applicationId: data.applicationId });
};
