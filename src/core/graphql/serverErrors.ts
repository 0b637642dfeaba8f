import { CombinedGraphQLErrors } from '@apollo/client/errors';
import type { GraphQLFormattedError } from 'graphql';
import type { ErrorData } from '#/core/errors/AppError';
import { isRecord } from '#/core/errors/isRecord';
import { GqlErrorCodes } from './schema.generated';

export type ServerErrorEntry = {
  readonly errorCode: string;
  readonly message: string;
  readonly additionalData?: ErrorData;
};

export function getGQLFormattedErrors(errors?: readonly GraphQLFormattedError[]): ServerErrorEntry[] {
  return (errors ?? []).map(({ message, extensions: { errorCode, additionalData } = {} }) => ({
    errorCode: typeof errorCode === 'string' ? errorCode : GqlErrorCodes.UnknownError,
    message,
    additionalData: isRecord(additionalData) ? additionalData : undefined,
  }));
}

/** The bank's refusals in the `error` of a query hook. */
export const getGraphQLErrors = (error: unknown): ServerErrorEntry[] =>
  getGQLFormattedErrors(CombinedGraphQLErrors.is(error) ? error.errors : undefined);
