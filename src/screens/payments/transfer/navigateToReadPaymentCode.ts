/*
 * Turns a merchant app's link into a payment flow that starts at the APP_TO_APP step.
 */
import { AppError } from '#/core/errors/AppError';
import type { FeatureLink } from '#/core/links/FeatureLink';
import { Routes } from '#/core/navigation/routes';
import { PaymentSteps } from '#/domain/payments/transfers/PaymentSteps';
import { readReturnAddress } from './readReturnAddress';

/** A merchant's app asks for a payment. */
export function navigateToReadPaymentCode({ params, open, navigateToDashboard }: FeatureLink): void {
  // Comes before the check, so a link without a payment request still leads to the dashboard.
  navigateToDashboard();
  const { pay_req_obj: payObjUrl, callback } = params;
  if (!payObjUrl) throw new AppError('ERR_PAY_ADDR2');

  // Undefined for an unusable address; the payment opens regardless.
  const callbackUrl = readReturnAddress(callback);
  open(Routes.PaymentFlow, { syncStep: PaymentSteps.APP_TO_APP, payObjUrl, callbackUrl, isAppToApp: true });
}
