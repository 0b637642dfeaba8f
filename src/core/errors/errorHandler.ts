import './codes/texts';
import type { TextKey } from '#/core/texts/defineTexts';
import type { TextParams } from '#/core/texts/formatMessage';
import { DefaultErrorHandler, FrontendErrorCodes } from './AppError';
import { AuthAppErrorCodes } from './codes/AuthAppErrors';
import { ErrorService } from './ErrorService';

export const UNKNOWN_ERROR_CODE = 'UNKNOWN_ERROR_CODE';

export type AlertProperties = {
  isVisible: boolean;
  errorCode?: string;
  titleTS?: TextKey;
  descriptionTS?: TextKey;
  /** Fills the placeholders of both. */
  params?: TextParams;
  primaryBtnTS?: TextKey;
  offersHotline?: boolean;
  navigateBackOnClose?: boolean;
  completeAppToAppOnClose?: boolean;
  /** The first button starts the app again, and a second one closes the alert. */
  offersRestart?: boolean;
};

type CodedError = { errorCode?: string; defaultHandler?: DefaultErrorHandler; textParams?: TextParams };

/** The customer ended the operation, by closing its step-up or by logging out, and knows it. */
export const isCancellation = (errorCode?: string): boolean =>
  errorCode === AuthAppErrorCodes.stepUpAuthenticationCancelled ||
  errorCode === FrontendErrorCodes.GqlOperationCanceled;

export function handleUnknownPaymentsError({ errorCode = UNKNOWN_ERROR_CODE }: CodedError): AlertProperties {
  ErrorService.openErrorAlertScreen({
    errorCode,
    errorMessage: {
      titleTS: 'payment.errors.ERR_PAY_001.title',
      descriptionTS: 'payment.errors.ERR_PAY_001.description',
    },
  });
  return { isVisible: false };
}

function alertFor(errorCode = UNKNOWN_ERROR_CODE): AlertProperties | undefined {
  const definition = ErrorService.getErrorDefinitionByCode(errorCode);
  return (
    definition && {
      isVisible: true,
      errorCode,
      titleTS: definition.titleTransKey,
      descriptionTS: definition.descriptionTransKey,
      primaryBtnTS: definition.primaryBtnTransKey,
      offersHotline: definition.offersHotline,
      navigateBackOnClose: definition.navigateBackOnClose,
      completeAppToAppOnClose: definition.completeAppToAppOnClose,
    }
  );
}

const UNKNOWN_ERROR_ALERT: AlertProperties = { isVisible: true, errorCode: UNKNOWN_ERROR_CODE };

/** What the global alert shows for an error that nobody handled. */
export function errorHandler(error: CodedError): AlertProperties {
  if (isCancellation(error.errorCode)) return { isVisible: false };
  // "Try again" would be bad advice for a payment that may have gone through.
  const isPayment = error.defaultHandler === DefaultErrorHandler.Payments;
  if (isPayment && error.errorCode === FrontendErrorCodes.RequestNetworkError) return handleUnknownPaymentsError(error);
  const alert = alertFor(error.errorCode);
  if (alert) return { ...alert, params: error.textParams };
  return isPayment ? handleUnknownPaymentsError(error) : UNKNOWN_ERROR_ALERT;
}

/** The texts for any error, with nothing that happens on closing. Nothing uses it yet. */
export function deprecatedErrorHandler(error: unknown): AlertProperties {
  const { navigateBackOnClose, completeAppToAppOnClose, ...alert } =
    alertFor(ErrorService.getErrorCode(error)) ?? UNKNOWN_ERROR_ALERT;
  return alert;
}
