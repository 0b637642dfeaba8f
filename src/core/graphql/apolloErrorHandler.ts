import { LinkError, ServerError, ServerParseError } from '@apollo/client/errors';
import { AppError, FrontendErrorCodes } from '#/core/errors/AppError';
import { GQLError, GQLNetworkError } from '#/core/errors/GQLError';
import { GqlErrorCodes } from './schema.generated';
import { getGraphQLErrors } from './serverErrors';

/** Any failure of an operation, as one of the app's own errors. */
export function toAppError(error: unknown): AppError {
  // The app's own links fail with errors that are already in their final form.
  if (error instanceof AppError) return error;

  const [refusal] = getGraphQLErrors(error);
  if (refusal) {
    const { errorCode, message, additionalData } = refusal;
    const validationErrors = additionalData?.validationErrors;
    return new GQLError(errorCode, {
      debugMessage: message,
      additionalData,
      validationErrors: Array.isArray(validationErrors) ? validationErrors : undefined,
    });
  }

  if (!LinkError.is(error)) return new GQLError(GqlErrorCodes.UnknownError);

  return new GQLNetworkError(FrontendErrorCodes.RequestNetworkError, {
    debugMessage: error instanceof Error ? error.message : undefined,
    statusCode: ServerError.is(error) || ServerParseError.is(error) ? error.statusCode : undefined,
  });
}

export function apolloErrorHandler(error: unknown): never {
  throw toAppError(error);
}
