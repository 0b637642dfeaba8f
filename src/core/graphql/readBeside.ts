import type { ApolloClient, ObservableQuery, OperationVariables } from '@apollo/client';
import type { DocumentNode } from 'graphql';
import { GQLError } from '#/core/errors/GQLError';
import { GqlErrorCodes } from './schema.generated';

/**
 * Asks again for what a screen shows, which follows the cache. The screen's own query would put its error in the place
 * of what was read before. That happens only where the customer may no longer see it.
 */
export async function readBeside<Data, Variables extends OperationVariables>(
  client: Pick<ApolloClient, 'query'>,
  shown: ObservableQuery<Data, Variables>,
) {
  const query: DocumentNode = shown.query;
  const { variables, options } = shown;
  try {
    return await client.query({ query, variables, context: options.context, fetchPolicy: 'network-only' });
  } catch (error) {
    const isGone = error instanceof GQLError && error.errorCode === GqlErrorCodes.Forbidden;
    if (isGone) await shown.refetch().catch(() => undefined);
    throw error;
  }
}

let isPull = false;

/** What is asked again at once within this leaves the page as it was when it fails. */
export function asPull<Result>(ask: () => Result): Result {
  isPull = true;
  try {
    return ask();
  } finally {
    isPull = false;
  }
}

/** Has a screen's query heed `asPull`. */
export function heedPulls<Data, Variables extends OperationVariables>(
  client: Pick<ApolloClient, 'query'>,
  shown: ObservableQuery<Data, Variables>,
): ObservableQuery<Data, Variables> {
  const refetch = shown.refetch.bind(shown);
  const needsShelter = ({ fetchPolicy, context }: typeof shown.options) =>
    fetchPolicy !== 'no-cache' && fetchPolicy !== 'standby' && !context?.showsFailedPull;
  shown.refetch = ((variables) => {
    const { data, error } = shown.getCurrentResult();
    const mayStay = isPull && !variables && data !== undefined && !error && needsShelter(shown.options);
    return mayStay ? readBeside(client, shown) : refetch(variables);
  }) as typeof refetch;
  return shown;
}
