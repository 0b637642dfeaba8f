import type { Feature } from '#/core/features/feature';
import type * as handlers from './pushHandlers';

const load = (name: keyof typeof handlers) => async () => (await import('./pushHandlers'))[name];

export const cardPushes: Feature['push'] = {
  AUTHORIZED_CARD_TRANSACTION: load('authorizedCardTransactionPushHandler'),
  TRANSACTION_DECLINED_INSUFFICIENT_DAILY_LIMIT: load('transactionDeclinedInsufficientDailyLimitPushHandler'),
  INSUFFICIENT_ALL_CARD_PURCHASE_DAILY_LIMIT: load('insufficientAllCardPurchaseDailyLimitPushHandler'),
  INSUFFICIENT_NON_RECURRING_CNP_DAILY_LIMIT: load('insufficientNonRecurringCNPDailyLimitPushHandler'),
  TRANSACTION_DECLINED_INSUFFICIENT_FUNDS: load('transactionDeclinedInsufficientFundsPushHandler'),
  RDX_VERIFICATION: load('rdxVerificationPushHandler'),
  WALLET_VERIFICATION_REQUIRED: load('walletVerificationRequiredPushHandler'),
  WALLET_VERIFICATION_APPROVE: load('walletVerificationApprovePushHandler'),
  WALLET_VERIFICATION_REJECT: load('walletVerificationRejectPushHandler'),
  FRAUD_TRANSACTION_REVIEW_MR: load('fraudTransactionReviewHandlerMr'),
  FRAUD_TRANSACTION_REVIEW_HR: load('fraudTransactionReviewHandlerHr'),
  FRAUD_TRANSACTION_REVIEW_VHR: load('fraudTransactionReviewHandlerVhr'),
  FRAUD_TRANSACTION_REVIEW_FALLBACK: load('fraudTransactionReviewHandlerFallback'),
  CARD_RENEWAL_ADDRESS_CONFIRMATION: load('cardRenewalAddressConfirmationPushHandler'),
  CARD_ACTIVATION: load('cardActivationPushHandler'),
  CARD_DELIVERY: load('cardDeliveryPushHandler'),
  CARD_MANUAL_RENEWAL_REMINDER: load('cardManualRenewalReminderPushHandler'),
  CARD_UPGRADE: load('cardUpgradePushHandler'),
  SUPPLEMENTARY_CARD_INVITATION: load('supplementaryCardInvitationPushHandler'),
  SUPPLEMENTARY_CARD_ANSWER: load('supplementaryCardAnswerPushHandler'),
};
