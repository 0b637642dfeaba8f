import type { Feature } from '#/core/features/feature';
import type { CreditDocumentsUploadType } from '#/core/graphql/schema.generated';
import { routesOf } from '#/core/navigation/routesOf';
import type { RequiredDocument } from '#/domain/credit/documents/requiredDocuments';
import type { LoanProductType } from '#/domain/credit/lendingTypes';

declare module '#/core/navigation/routes' {
  interface RouteParams {
    CreditAccountCreationHome: { onBack?: () => void } | undefined;
    CreditApplication: undefined;
    CreditApprovedNotificationLoadingScreen: undefined;
    CreditLimitManage: undefined;
    CreditLimitIncrease: undefined;
    CreditLimitIncreaseNotificationScreen: undefined;
    CreditPortfolioReview: undefined;
    FpsThresholdDetailsScreen: undefined;
    CreditDocumentsUploadV2: {
      customerDocumentsUploadId: string;
      requiredDocuments: readonly RequiredDocument[];
      journey: CreditDocumentsUploadType;
      caseInfo?: { personalLoanApplicationId: string | undefined };
    };
    CreditDocumentsUploadJourney: { type: CreditDocumentsUploadType; applicationId?: string };
    CreditDocumentsUploadInfoScreen: {
      applicationId: string;
      loanProductType: LoanProductType;
      onDismiss?: () => void;
    };
  }
}

const IN_LOAN_FLOWS = { stacks: ['LoggedInStack', 'LoanPostOnboardingStack'] } as const;

const pushes = () => import('./push/lendingPushHandlers');
const handler = (name: keyof Awaited<ReturnType<typeof pushes>>) => async () => (await pushes())[name];

export const creditApplyFeature: Feature = {
  name: 'creditApply',
  errors: async () => (await import('./apply/ApplicationErrors')).ApplicationErrors,
  push: {
    CREDIT_APPLICATION_DOCUMENTS_NEEDED: handler('creditApplicationDocumentsNeeded'),
    CREDIT_APPLICATION_REJECTED: handler('creditApplicationDocumentsNeeded'),
    CREDIT_APPROVAL: handler('creditApprovalPushHandler'),
    CREDIT_SPENT: handler('creditSpentPushHandler'),
    CREDIT_SPENT_CLI_ELIGIBLE: handler('creditSpentCliEligiblePushHandler'),
    CREDIT_LIMIT_INCREASE: handler('creditLimitIncreasePushHandler'),
    LOAN_OFFER_CREATED: handler('loanOfferCreatedPushHandler'),
    LOAN_OFFER_CREATED_WITHOUT_SD: handler('loanOfferCreatedWithoutSDPushHandler'),
    LOANONCARD_LOAN_ONBOARDING_INACTIVITY_REMINDER: handler('loanoncardLoanOnboardingInactivityReminderPushHandler'),
    LOANONCARD_APPLICATION_UPDATED: handler('openLoanOfPush'),
    PERSONAL_LOAN_ACTIVATED: handler('personalLoanActivatedPushHandler'),
    PERSONAL_LOAN_APPLICATION_ENDED: handler('openPersonalLoanApplicationOfPush'),
    PERSONAL_LOAN_APPROVED_OFFER: handler('personalLoanApprovedOfferPushHandler'),
    PERSONAL_LOAN_CONTINUE_APPLICATION: handler('personalLoanContinueApplicationPushHandler'),
    PERSONAL_LOAN_DOCUMENT_UPLOAD: handler('personalLoanDocumentUploadPushHandler'),
  },
  routes: {
    ...routesOf(async () => (await import('./apply/screens')).screens, {
      CreditAccountCreationHome: {},
      CreditApplication: {},
      CreditApprovedNotificationLoadingScreen: {},
    }),
    ...routesOf(async () => (await import('./limit/screens')).screens, {
      CreditLimitManage: {},
      CreditLimitIncrease: {},
      CreditLimitIncreaseNotificationScreen: {},
      CreditPortfolioReview: {},
    }),
    FpsThresholdDetailsScreen: {
      load: async () => (await import('./fpsThreshold/FpsThresholdDetailsScreen')).FpsThresholdDetailsScreen,
    },
    ...routesOf(async () => (await import('./documents/screens')).screens, {
      CreditDocumentsUploadV2: IN_LOAN_FLOWS,
      CreditDocumentsUploadJourney: {},
      CreditDocumentsUploadInfoScreen: {},
    }),
  },
};
