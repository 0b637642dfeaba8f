/*
 * Sends preferences and metadata to the bank in one mutation and waits for the answer. `context`
 * is handed to Apollo as it is, which lets a caller mark a single request.
 */
import type { DefaultContext } from '@apollo/client';
import { AppError } from '#/core/errors/AppError';
import { apolloClient } from '#/core/graphql/apolloClient';
import type { UpdateCustomerMetadataPreferencesInput } from '#/core/graphql/schema.generated';
import { GqlErrorCodes } from '#/core/graphql/schema.generated';
import { UpdateCustomerMetadataPreferencesDocument } from './customer.generated';

/** What is left out stays as the bank has it. */
export async function savePreferences(
  input: UpdateCustomerMetadataPreferencesInput,
  context?: DefaultContext,
): Promise<void> {
  const { data } = await apolloClient.mutate({
    mutation: UpdateCustomerMetadataPreferencesDocument,
    variables: { input },
    context,
  });
  // An answer without data counts as a failure, so a resolved promise means that the bank answered
  // with data.
  if (!data) throw new AppError(GqlErrorCodes.UnknownError, { debugMessage: 'The preferences were not confirmed.' });
}
