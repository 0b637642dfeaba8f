import { type RouteArguments, type RouteName, Routes } from '#/core/navigation/routes';
import type { PushHandler } from '#/core/push/PushHandler';
import { getCardActivationParams } from '#/domain/cards/activation/navigateToCardActivation';
import { getCardDeliveryStatusParams } from '#/domain/cards/delivery/getCardDeliveryStatusParams';
import { failMissingTransactionId } from '#/domain/cards/failMissingTransactionId';
import { RiskLevel } from '../alerts/fraud/RiskLevel';
import { rememberVerification, toVerificationParams } from '../alerts/verification/announcements';

const opening =
  <Name extends RouteName>(...target: RouteArguments<Name>): PushHandler =>
  (_, { open }) =>
    open<Name>(...target);

const reviewing =
  (riskLevel: RiskLevel): PushHandler =>
  ({ data }, { open }) => {
    const { amount, caseId, currency, merchant, last4Acct, transactionId } = data ?? {};
    const params = { amount, caseId, currency, merchant, last4Acct, transactionId, riskLevel };
    open(Routes.TransactionReviewStack, { screen: 'TransactionReviewDetails', params });
  };

export const authorizedCardTransactionPushHandler: PushHandler = ({ data, messageCode }, { open }) =>
  data?.transactionId
    ? open(Routes.ActivityDetailByOriginalId, { id: data.transactionId })
    : failMissingTransactionId(messageCode);

export const transactionDeclinedInsufficientDailyLimitPushHandler = opening(Routes.SettingsLimits);
export const insufficientAllCardPurchaseDailyLimitPushHandler = opening(Routes.SetMerchantPurchaseLimit);
export const insufficientNonRecurringCNPDailyLimitPushHandler = opening(Routes.SetCNPLimit);
export const transactionDeclinedInsufficientFundsPushHandler = opening(Routes.PullFundsFlowModal, {});

/** Opens the request even if it was opened before. */
export const rdxVerificationPushHandler: PushHandler =
  ({ data }, { open }) =>
  (dispatch) => {
    const stepUpRequestId = data?.stepUpRequestId;
    if (!stepUpRequestId) return;
    dispatch(rememberVerification(stepUpRequestId));
    open(Routes.RdxOobVerification, toVerificationParams({ ...data, stepUpRequestId }));
  };

export const walletVerificationRequiredPushHandler = opening(Routes.ForceWalletVerification);
export const walletVerificationApprovePushHandler: PushHandler = (_, navigation) => navigation.navigateToDashboard();
export const walletVerificationRejectPushHandler = opening(Routes.CardSettings, {});

export const fraudTransactionReviewHandlerMr = reviewing(RiskLevel.MedRisk);
export const fraudTransactionReviewHandlerHr = reviewing(RiskLevel.HighRisk);
export const fraudTransactionReviewHandlerVhr = reviewing(RiskLevel.VeryHighRisk);
export const fraudTransactionReviewHandlerFallback = reviewing(RiskLevel.Fallback);

export const cardRenewalAddressConfirmationPushHandler = opening(Routes.CardRenewalVerifyAddress);
export const cardManualRenewalReminderPushHandler = opening(Routes.CardReplacement);
export const cardUpgradePushHandler = opening(Routes.CardReplacement);

export const cardActivationPushHandler: PushHandler =
  (_, { open }) =>
  async () => {
    const cardId = await getCardActivationParams();
    if (cardId) open(Routes.CardActivation, { cardId, sourceScreen: Routes.Dashboard });
  };

export const cardDeliveryPushHandler: PushHandler =
  (_, { open }) =>
  async () => {
    const params = await getCardDeliveryStatusParams();
    if (params) open(Routes.CardDeliveryStatus, params);
  };

/** It is answered by SMS, so there is only its text to read. */
export const supplementaryCardInvitationPushHandler = opening(Routes.NotificationCentre);
export const supplementaryCardAnswerPushHandler = opening(Routes.SupplementaryCards);
