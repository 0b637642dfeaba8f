import type { Feature } from '#/core/features/feature';
import { Event } from '#/core/graphql/schema.generated';
import { routesOf } from '#/core/navigation/routesOf';
import type { FraudCaseIds, ReviewParams, RiskLevel } from './alerts/fraud/RiskLevel';
import { transactionReviewReducer } from './alerts/fraud/transactionReviewSlice';
import type { VerificationParams } from './alerts/verification/announcements';
import { cardPushes } from './push/cardPushes';

declare module '#/core/navigation/routes' {
  interface RouteParams {
    CardReplacement: undefined;
    CardRenewalVerifyAddress: undefined;
    CardRenewalActivated: undefined;
    CardOnFile: undefined;
    SupplementaryCards: undefined;
    SupplementaryCardInvite: undefined;
    FeeWaiverCampaignDetail: { campaignId: string };
    FeeWaiverCampaignEnrolled: { campaignId: string };
    RdxOobVerification: VerificationParams;
    TransactionReviewStack: StackParams<'TransactionReviewDetails'>;
    TransactionReviewDetails: ReviewParams;
    TransactionReviewApproved: { riskLevel?: RiskLevel };
    TransactionReviewRejected: FraudCaseIds;
    TransactionReviewRejectedLater: FraudCaseIds | undefined;
  }
}

const stacks = ['TransactionReviewStack'] as const;
const outcome = { stacks, options: { gestureEnabled: false } };

/** What happens to a card in use: alerts, replacement and renewal, and the services around it. */
export const cardCareFeature: Feature = {
  name: 'cardCare',
  reducers: { transactionReview: transactionReviewReducer },
  routes: {
    CardReplacement: { load: async () => (await import('./replacement/CardReplacementScreen')).CardReplacementScreen },
    CardRenewalVerifyAddress: {
      load: async () => (await import('./renewal/CardRenewalVerifyAddressScreen')).CardRenewalVerifyAddressScreen,
    },
    CardRenewalActivated: {
      load: async () => (await import('./renewal/CardRenewalActivatedScreen')).CardRenewalActivatedScreen,
    },
    CardOnFile: { load: async () => (await import('./cardOnFile/CardOnFileScreen')).CardOnFileScreen },
    RdxOobVerification: {
      load: async () => (await import('./alerts/verification/RdxOobVerificationFlow')).RdxOobVerificationFlow,
      idParam: 'stepUpRequestId',
    },
    ...routesOf(async () => (await import('./supplementary/screens')).screens, {
      SupplementaryCards: {},
      SupplementaryCardInvite: {},
    }),
    ...routesOf(async () => (await import('./feeWaiver/screens')).screens, {
      FeeWaiverCampaignDetail: {},
      FeeWaiverCampaignEnrolled: {},
    }),
    ...routesOf(async () => (await import('./alerts/fraud/screens')).screens, {
      TransactionReviewStack: {},
      TransactionReviewDetails: { stacks },
      TransactionReviewApproved: outcome,
      TransactionReviewRejected: outcome,
      TransactionReviewRejectedLater: outcome,
    }),
  },
  push: cardPushes,
  events: async () => ({
    [Event.InitiateActionVerificationEvent]: [
      (await import('./alerts/verification/announcements')).initiateActionVerificationHandler,
    ],
  }),
  catchUp: async () => (await import('./alerts/refetchCardAlerts')).refetchCardAlerts(),
};
