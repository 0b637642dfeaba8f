/*
 * Logs a cards notification that lacks required data, with its message code. It doesn't throw, so
 * the caller carries on after it.
 */
import { AppError, FrontendErrorCodes } from '#/core/errors/AppError';
import { Journey, Logger, Squad } from '#/core/log/Logger';

export function failMissingTransactionId(messageCode: string | undefined) {
  const debugMessage = `Missing required data for cards notification with code: ${messageCode}`;
  const error = new AppError(FrontendErrorCodes.MissingRequiredData, { debugMessage });
  Logger.error(error, { debugMessage }, { squad: Squad.CARDS, journey: Journey.TRANSACTION_DETAILS });
}
