import { defer, EMPTY, ignoreElements, merge, repeat, retry, switchMap, tap, timer } from 'rxjs';
import { getFeatures, loadFeatures } from '#/core/features/registry';
import { apolloClient } from '#/core/graphql/apolloClient';
import { Journey, Logger, Squad } from '#/core/log/Logger';
import { subscribeNotifications } from '#/core/state/appSlice';
import { hasCustomerSessionSelector } from '#/core/state/authSelectors';
import { observeState } from '#/core/state/observeState';
import type { AppStore, RootState } from '#/core/state/types';
import { catchUp, observeReturns } from './catchUp';
import { deliverEvent } from './deliverEvent';
import { OnNotificationDocument } from './events.generated';
import { recovery } from './recovery';

const FIRST_PAUSE = 500;
const LONGEST_PAUSE = 15_000;
const LOAD_PAUSE = 1000;

/** Changes with every login, and not when a token is merely renewed. */
const selectLogin = (state: RootState) =>
  hasCustomerSessionSelector(state) ? `${state.auth.logoutCount} ${state.auth.authLevel}` : null;

/** Connects again after every break, with pauses that grow while the bank stays away, and then catches up. */
function listen(store: AppStore) {
  let pause = FIRST_PAUSE;
  let connectedAt = 0;
  let wasBroken = false;
  const catchUpNow = () => catchUp(store.dispatch);

  return defer(() => {
    connectedAt = Date.now();
    return apolloClient.subscribe({
      query: OnNotificationDocument,
      fetchPolicy: 'no-cache',
      context: { queryDeduplication: false, onConnected: wasBroken ? catchUpNow : undefined },
    });
  }).pipe(
    repeat({
      delay() {
        pause = Date.now() - connectedAt > LONGEST_PAUSE ? FIRST_PAUSE : Math.min(pause * 2, LONGEST_PAUSE);
        wasBroken = true;
        // Some networks let no socket through at all. Asking at every attempt then stands in for the events.
        if (pause === LONGEST_PAUSE && store.getState().app.isOnline) catchUpNow();
        return timer(pause);
      },
    }),
  );
}

const logFailure = (error: unknown) => Logger.error(error, {}, { squad: Squad.FEAS, journey: Journey.SHARED });

function subscribeFeatureHandlers({ dispatch }: AppStore): void {
  for (const { events } of getFeatures()) {
    events?.().then((handlers) => dispatch(subscribeNotifications(handlers)), logFailure);
  }
}

/** Delivers the bank's events during every login, until the function that it returns is called. */
export function startEventDelivery(store: AppStore): () => void {
  const delivery = observeState(store, selectLogin)
    .pipe(
      switchMap((login) => {
        if (login === null) return EMPTY;
        // Tried until it works, or a login that succeeds at its second go would hear no events.
        const handlers = defer(loadFeatures).pipe(
          retry({ delay: LOAD_PAUSE }),
          tap(() => subscribeFeatureHandlers(store)),
          ignoreElements(),
        );
        const returns = observeReturns(store).pipe(
          tap(() => catchUp(store.dispatch)),
          ignoreElements(),
        );
        return merge(handlers, listen(store), recovery, returns);
      }),
    )
    .subscribe(({ data }) => {
      if (data?.event) void store.dispatch(deliverEvent(data.event));
    });
  return () => delivery.unsubscribe();
}
