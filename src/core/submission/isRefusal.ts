import { GQLError } from '#/core/errors/GQLError';
import { GqlErrorCodes } from '#/core/graphql/schema.generated';

const INCONCLUSIVE_CODES: readonly string[] = [GqlErrorCodes.MutationNotificationTimeout, GqlErrorCodes.UnknownError];

/** Whether the bank has said no. After any other failure, the request may have been carried out. */
export function isRefusal(error: unknown): error is GQLError {
  return error instanceof GQLError && !INCONCLUSIVE_CODES.includes(error.errorCode);
}
