import type { ApolloLink } from '@apollo/client/link';
import { type MonoTypeOperatorFunction, map, skip, takeUntil } from 'rxjs';
import { AppError, FrontendErrorCodes } from '#/core/errors/AppError';
import { observeState } from '#/core/state/observeState';
import type { AppStore } from '#/core/state/types';
import { getGQLFormattedErrors, type ServerErrorEntry } from '../serverErrors';

export const operationCanceled = (debugMessage: string) =>
  new AppError(FrontendErrorCodes.GqlOperationCanceled, { debugMessage });

/** Fails the operation at the next logout, so that its answer reaches neither the caller nor the cache. */
export function cancelAtLogout<Value>(store: AppStore): MonoTypeOperatorFunction<Value> {
  return takeUntil(
    observeState(store, (state) => state.auth.logoutCount).pipe(
      skip(1),
      map(() => {
        throw operationCanceled('The login ended before the answer arrived');
      }),
    ),
  );
}

export function findRefusal(result: ApolloLink.Result, errorCode: string): ServerErrorEntry | undefined {
  const errors = 'errors' in result ? result.errors : undefined;
  return getGQLFormattedErrors(errors).find((error) => error.errorCode === errorCode);
}
