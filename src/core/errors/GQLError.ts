import { AppError, type AppErrorDetails } from './AppError';

/** The bank refused an operation. */
export class GQLError extends AppError {
  override name = 'GQLError';
  readonly validationErrors?: readonly unknown[];

  constructor(errorCode: string, details: AppErrorDetails & { validationErrors?: readonly unknown[] } = {}) {
    super(errorCode, details);
    this.validationErrors = details.validationErrors;
  }
}

/** No answer of the bank arrived, so a mutation may or may not have been carried out. */
export class GQLNetworkError extends AppError {
  override name = 'GQLNetworkError';
  readonly statusCode?: number;
  readonly isTimeout: boolean;

  constructor(errorCode: string, details: AppErrorDetails & { statusCode?: number; isTimeout?: boolean } = {}) {
    super(errorCode, details);
    this.statusCode = details.statusCode;
    this.isTimeout = details.isTimeout ?? false;
  }
}
