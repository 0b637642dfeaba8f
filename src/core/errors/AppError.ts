import type { TextParams } from '#/core/texts/formatMessage';

export const FrontendErrorCodes = {
  /** The operation was not sent, or its answer was dropped, because its login had ended. */
  GqlOperationCanceled: 'ERR_APP_GQL_OPERATION_CANCELED',
  MissingRequiredData: 'ERR_APP_MISSING_REQUIRED_DATA',
  RequestNetworkError: 'ERR_APP_REQUEST_NETWORK_ERROR',
  /** A change got no answer, so it may have been made. */
  Unanswered: 'ERR_APP_UNANSWERED',
  /** An order was refused when the customer was no longer on its page. */
  RefusedAfterLeaving: 'ERR_APP_REFUSED_AFTER_LEAVING',
  /** The same for an order that got no answer. */
  UnansweredAfterLeaving: 'ERR_APP_UNANSWERED_AFTER_LEAVING',
} as const;
export type FrontendErrorCodes = (typeof FrontendErrorCodes)[keyof typeof FrontendErrorCodes];

export const DefaultErrorHandler = { Payments: 'Payments' } as const;
export type DefaultErrorHandler = (typeof DefaultErrorHandler)[keyof typeof DefaultErrorHandler];

export type ErrorData = Readonly<Record<string, unknown>>;

export type AppErrorDetails = {
  debugMessage?: string;
  additionalData?: ErrorData;
  /** For the code that catches the error. No log ever holds it. */
  internalData?: ErrorData;
  /** Fills the placeholders of the code's texts. No log ever holds it. */
  textParams?: TextParams;
};

export class AppError extends Error {
  override name = 'AppError';
  readonly errorCode: string;
  readonly debugMessage?: string;
  readonly additionalData?: ErrorData;
  readonly internalData?: ErrorData;
  readonly textParams?: TextParams;
  /** Set by `ErrorService.handleErrors` as the error passes through. */
  defaultHandler?: DefaultErrorHandler;

  constructor(errorCode: string, { debugMessage, additionalData, internalData, textParams }: AppErrorDetails = {}) {
    super(debugMessage ? `${errorCode}: ${debugMessage}` : errorCode);
    this.errorCode = errorCode;
    this.debugMessage = debugMessage;
    this.additionalData = additionalData;
    // Not enumerable, so that it stays behind when the error is copied or written out.
    Object.defineProperty(this, 'internalData', { value: internalData, enumerable: false });
    Object.defineProperty(this, 'textParams', { value: textParams, enumerable: false });
  }
}
