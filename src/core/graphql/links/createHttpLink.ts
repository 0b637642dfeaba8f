import { ApolloLink } from '@apollo/client/link';
import { BaseHttpLink } from '@apollo/client/link/http';
import type { DocumentNode } from 'graphql';
import { defer, finalize, Subject, startWith, switchMap, take, tap, throwError, timeout } from 'rxjs';
import { FrontendErrorCodes } from '#/core/errors/AppError';
import { GQLError, GQLNetworkError } from '#/core/errors/GQLError';
import { getTraceHeaders } from '#/core/log/getTraceHeaders';
import { expectAnswer, forgetAnswers, noteUnansweredChange } from '../knownAnswers';
import { noteReach } from '../reach';
import { addHeaders } from '../requestContext';
import { GqlErrorCodes } from '../schema.generated';

// Written out for the bundler, which leaves this out of other environments.
const localBank: typeof import('#/platform/clock/followBankClock') | undefined =
  __DEV__ || process.env.EXPO_PUBLIC_APP_ENV === 'dev' ? require('#/platform/clock/followBankClock') : undefined;

const REQUEST_TIMEOUT = 30_000;

/** Each request that got no answer, or none that the app can read. */
export const failures = new Subject<void>();
/** The first answer to an operation that had failed before. */
export const returns = new Subject<void>();

const failedOperations = new Set<string | undefined>();

const watchTheBank = (operationName: string | undefined) =>
  tap<ApolloLink.Result>({
    next() {
      noteReach(true);
      if (failedOperations.delete(operationName)) returns.next();
    },
    error(error) {
      noteReach(error instanceof GQLError);
      failedOperations.add(operationName);
      failures.next();
    },
  });

/** The queries on their way, each with the promise of its end. */
export const pendingQueries = new Set<{ document: DocumentNode; end: Promise<void> }>();

function holdAsPending({ query }: ApolloLink.Operation) {
  let resolve = () => {};
  const entry = { document: query, end: new Promise<void>((onEnd) => (resolve = onEnd)) };
  pendingQueries.add(entry);
  return finalize<ApolloLink.Result>(() => {
    pendingQueries.delete(entry);
    resolve();
  });
}

const timedOut = (operationName?: string) =>
  new GQLNetworkError(FrontendErrorCodes.RequestNetworkError, {
    debugMessage: `${operationName} was not answered in time`,
    isTimeout: true,
  });

/**
 * One request over HTTP, which always comes to an end. It goes to the `uri` of its context. A query that is on its way
 * when a change ends is sent again: its answer might be older than the change, and would undo it on the screen.
 */
export function createHttpLink(): ApolloLink {
  const changes = new Subject<void>();
  const tellOfChange = (note: () => void) => () => {
    note();
    changes.next();
  };

  return new ApolloLink((operation, forward) => {
    const { operationName, operationType } = operation;
    const context = operation.getContext();
    const requestId = context.requestId ?? context.mutationRequestId;
    addHeaders(operation, {
      ...(context.uri && getTraceHeaders(context.uri)),
      ...(requestId && { 'x-request-id': requestId }),
    });

    const answer = defer(() => forward(operation)).pipe(
      timeout({ first: context.timeout ?? REQUEST_TIMEOUT, with: () => throwError(() => timedOut(operationName)) }),
      tap((result) => {
        // Left alone, such an answer would look to a screen like a query that found nothing.
        if (operationType === 'query' && !('data' in result && result.data) && !('errors' in result && result.errors)) {
          throw new GQLError(GqlErrorCodes.UnknownError, {
            debugMessage: `${operationName} was answered without data`,
          });
        }
      }),
      watchTheBank(operationName),
    );
    if (operationType === 'query') {
      // A step-up token is good for one request.
      const expected = defer(() => answer.pipe(finalize(expectAnswer(operation))));
      const asked = context.stepUpToken
        ? expected
        : changes.pipe(
            startWith(undefined),
            switchMap(() => expected),
            take(1),
          );
      return asked.pipe(holdAsPending(operation));
    }
    // A change whose answer was lost may have been made all the same.
    return context.affectsNoQuery
      ? answer
      : answer.pipe(tap({ next: tellOfChange(forgetAnswers), error: tellOfChange(noteUnansweredChange) }));
  }).concat(new BaseHttpLink({ fetch: localBank?.fetchWithBankClock }));
}
