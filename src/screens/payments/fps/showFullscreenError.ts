/*
 * Shows payment errors on a full-screen alert. `handleFpsProxyError` sorts the failures of a proxy
 * change by error code, and its handlers end in `showFullscreenError`, which finds the texts for
 * the code.
 */
import { type AppError, DefaultErrorHandler } from '#/core/errors/AppError';
import { ErrorService } from '#/core/errors/ErrorService';
import { PaymentsErrorCodes, PaymentsErrors } from '#/domain/payments/errors/PaymentsErrors';

/** The alert replaces the current screen. */
export function showFullscreenError(errorCode: string): void {
  // A code without a definition borrows the texts and closing route of the internal error, but the
  // alert still gets the original `errorCode`.
  const { titleTransKey, descriptionTransKey, navigateRouteOnClose } =
    ErrorService.getErrorDefinitionByCode(errorCode) ?? PaymentsErrors[PaymentsErrorCodes.InternalError];
  ErrorService.openErrorAlertScreen({
    errorCode,
    errorMessage: { titleTS: titleTransKey, descriptionTS: descriptionTransKey },
    navigateRouteOnClose,
  });
}

/** For the registration and removal of FPS proxies. Any other error is thrown on. */
export function handleFpsProxyError(error: unknown, runInFront: (work: () => void) => void): void {
  // The alert is opened inside `runInFront`, so the caller decides when the screen may be
  // replaced.
  const show = ({ errorCode }: AppError) => runInFront(() => showFullscreenError(errorCode));
  const handlers = {
    [PaymentsErrorCodes.FpsProxyGenericError]: show,
    [PaymentsErrorCodes.FpsProxyValidationError]: show,
    [PaymentsErrorCodes.FpsProxyRecordNotFound]: show,
    [PaymentsErrorCodes.FpsProxyRecordAlreadyExists]: show,
  };
  ErrorService.handleErrors(error, handlers, DefaultErrorHandler.Payments);
}
