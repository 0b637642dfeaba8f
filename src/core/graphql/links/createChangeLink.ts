import { ApolloLink } from '@apollo/client/link';
import { tap } from 'rxjs';
import type { AppStore } from '#/core/state/types';
import { awaitWord, noteHeard, noteOnceRead } from '#/core/submission/unheard';
import { CHANGES_TO_HEAR_OF } from '../changesToHearOf.generated';
import { GqlErrorCodes } from '../schema.generated';
import { findRefusal } from './operationControl';

/**
 * Follows a mutation marked `@mustBeHeardOf` until it is made, or its page can show that it isn't. It lies beneath the
 * step-up: what was never confirmed has not been sent.
 */
export const createChangeLink = (store: AppStore) =>
  new ApolloLink((operation, forward) => {
    const { operationName: id = '' } = operation;
    if (!CHANGES_TO_HEAR_OF.includes(id)) return forward(operation);

    const { customerId, logoutCount, token } = store.getState().auth;
    // A second try after the logout has no page.
    const isLoggedOut = () => !token || store.getState().auth.logoutCount !== logoutCount;
    awaitWord({ id, customerId, sentAt: Date.now() });
    return forward(operation).pipe(
      tap({
        next(result) {
          const isRefused = 'errors' in result && result.errors;
          if (isRefused && !findRefusal(result, GqlErrorCodes.StepUpRequired)) noteOnceRead(id, isLoggedOut);
          else noteHeard(id);
        },
        error: () => noteOnceRead(id, isLoggedOut),
      }),
    );
  });
