import { AppState } from 'react-native';
import { filter, merge, Observable, pairwise, skip } from 'rxjs';
import { getFeatures } from '#/core/features/registry';
import { retryUnansweredQueries } from '#/core/graphql/apolloClient';
import { forgetAnswers } from '#/core/graphql/knownAnswers';
import { Journey, Logger, Squad } from '#/core/log/Logger';
import { observeState } from '#/core/state/observeState';
import type { AppDispatch, AppStore } from '#/core/state/types';

export function catchUp(dispatch: AppDispatch): void {
  forgetAnswers();
  void retryUnansweredQueries();
  for (const feature of getFeatures()) {
    feature
      .catchUp?.(dispatch)
      .catch((error: unknown) => Logger.warn(error, {}, { squad: Squad.FEAS, journey: Journey.SHARED }));
  }
}

const appStates = new Observable<typeof AppState.currentState>((subscriber) => {
  subscriber.next(AppState.currentState);
  const subscription = AppState.addEventListener('change', (state) => subscriber.next(state));
  return () => subscription.remove();
});

/** Each return to the foreground or to the network. The socket may have died meanwhile without saying so. */
export function observeReturns(store: AppStore): Observable<unknown> {
  const toForeground = appStates.pipe(
    // On iOS a system prompt makes the app inactive, and events still arrive then.
    filter((state) => state !== 'inactive'),
    pairwise(),
    filter(([before, now]) => before === 'background' && now === 'active'),
  );
  const toNetwork = observeState(store, (state) => state.app.isOnline).pipe(skip(1), filter(Boolean));
  return merge(toForeground, toNetwork);
}
