import { AppError, FrontendErrorCodes } from '#/core/errors/AppError';
import { useErrorAlert } from '#/core/errors/useErrorAlert';
import { Logger } from '#/core/log/Logger';
import { GET_CARD_TAG } from './cardQueries';

/** An answer without a result is no success. */
export function confirmed<Result>(result: Result): NonNullable<Result> {
  if (result) return result;
  throw new AppError(FrontendErrorCodes.MissingRequiredData, { debugMessage: 'The bank did not confirm the change' });
}

export function useCardErrorAlert() {
  const { errorAlert, openErrorAlert } = useErrorAlert();

  function report(error: unknown): void {
    Logger.warn(error, {}, GET_CARD_TAG);
    openErrorAlert({ errorCodeToTranslate: error instanceof AppError ? error.errorCode : undefined });
  }

  return { errorAlert, report };
}
