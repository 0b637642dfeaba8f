import type { AppThunk } from '#/core/state/types';
import { completePayment } from '#/platform/appToApp/completePayment';

/** Tells the merchant's app how the payment that it asked for has ended. */
export const completeAppToAppPayment =
  (isSuccessful: boolean): AppThunk =>
  () =>
    completePayment(isSuccessful);
