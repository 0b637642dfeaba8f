import { ApolloLink } from '@apollo/client/link';
import { AppState } from 'react-native';
import { tap } from 'rxjs';
import { afterIdleCheck } from '#/core/navigation/afterIdleCheck';
import type { AppStore } from '#/core/state/types';
import { awaitWord, noteHeard } from '#/core/submission/unheard';

/** Runs in front, after the logout that the return may call for. */
function onceInFront(work: () => void) {
  const look = () =>
    void afterIdleCheck(() => {
      if (AppState.currentState === 'background') return;
      subscription.remove();
      work();
    });
  const subscription = AppState.addEventListener('change', look);
  look();
}

/**
 * Follows what `mustBeHeardOf` until it is made, or its page can show that it isn't. It lies beneath the step-up: what
 * was never confirmed has not been sent.
 */
export const createChangeLink = (store: AppStore) =>
  new ApolloLink((operation, forward) => {
    const { operationName: id = '' } = operation;
    if (!operation.getContext().mustBeHeardOf) return forward(operation);

    const { customerId, logoutCount, token } = store.getState().auth;
    const noteFailure = () =>
      onceInFront(() => {
        if (token && store.getState().auth.logoutCount === logoutCount) noteHeard(id);
      });
    awaitWord({ id, customerId });
    return forward(operation).pipe(
      tap({
        next: (result) => ('errors' in result && result.errors ? noteFailure() : noteHeard(id)),
        error: noteFailure,
      }),
    );
  });
