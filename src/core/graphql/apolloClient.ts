import type { ObservableQuery } from '@apollo/client';
import { ApolloLink } from '@apollo/client/link';
import { GQLNetworkError } from '#/core/errors/GQLError';
import { Journey, Logger, Squad } from '#/core/log/Logger';
import { afterOlderAnswers } from './afterOlderAnswers';
import { toAppError } from './apolloErrorHandler';
import { createClient } from './createClient';
import { evictFields } from './evictFields';
import { isOlderAnswerExpected, unansweredRenewals } from './knownAnswers';
import { createChangeLink } from './links/createChangeLink';
import { createHttpLink } from './links/createHttpLink';
import { createStepUpLink, type StepUpOptions } from './links/createStepUpLink';
import { dynamicDevLink } from './links/dynamicDevLink';
import { getRequestLink } from './links/getRequestLink';
import { webSocketLink } from './links/webSocketLink';
import type { CachedField } from './schema.generated';

export const apolloClient = createClient(
  new ApolloLink(() => {
    throw new Error('initApolloClient must run before the first operation.');
  }),
);

export function initApolloClient({ tokenRefreshLink, ...stepUp }: StepUpOptions & { tokenRefreshLink: ApolloLink }) {
  apolloClient.setLink(
    ApolloLink.from([
      dynamicDevLink,
      createStepUpLink(stepUp),
      createChangeLink(stepUp.store),
      tokenRefreshLink,
      getRequestLink({ queryOrMutationLink: createHttpLink(), subscriptionLink: webSocketLink }),
    ]),
  );
}

/**
 * Drops fields from the cache, of the bank and of the customer. Queries on screen that read them are sent again at
 * once, the others when they are next used.
 */
export function invalidateCacheAndRefetchQueries(fieldNames: readonly CachedField[]): void {
  const readAgain = () =>
    apolloClient
      .refetchQueries({ updateCache: (cache) => evictFields(cache, fieldNames) })
      .catch((error: unknown) => Logger.error(error, { fieldNames }, { squad: Squad.FEAS, journey: Journey.SHARED }));
  // The client sends no question twice at a time, and so would take the older answer for the new one.
  if (isOlderAnswerExpected(fieldNames)) afterOlderAnswers(fieldNames, readAgain);
  void readAgain();
}

const isUnanswered = (query: ObservableQuery) => {
  const { error } = query.getCurrentResult();
  return error !== undefined && toAppError(error) instanceof GQLNetworkError;
};

/**
 * Sends again what screens still wait for because the bank could not be reached, also where they have no button.
 * Says whether all of it has been answered now.
 */
export async function retryUnansweredQueries(): Promise<boolean> {
  const unanswered = [...apolloClient.getObservableQueries('active')].filter(isUnanswered);
  const renewals = [...unansweredRenewals];
  // A query that fails once more leaves its screen as it is.
  await Promise.allSettled([...unanswered.map((query) => query.refetch()), ...renewals.map((renew) => renew())]);
  return !unanswered.some(isUnanswered) && !renewals.some((renew) => unansweredRenewals.has(renew));
}
