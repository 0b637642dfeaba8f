import type { AppError } from '#/core/errors/AppError';
import { PaymentsErrorCodes } from '../../errors/PaymentsErrors';

/**
 * Nothing is scheduled for today, and no form offers it: midnight has passed since the customer chose the day. The form
 * then says "Now", and they confirm that anew.
 */
export const hasDayCome = ({ errorCode }: AppError): boolean =>
  errorCode === PaymentsErrorCodes.ScheduledPaymentCannotSetNowTransferDate;
