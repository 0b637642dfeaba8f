import { filter, firstValueFrom } from 'rxjs';
import { SwitchRoutes } from '#/core/navigation/routes';
import { observeState } from '#/core/state/observeState';
import type { AppStore, RootState } from '#/core/state/types';
import type { FollowedRequest } from './followRequest';
import type { Outcome } from './Submission';
import { isKept } from './unsettledRequests';

const selectWhoIsIn = ({ app, auth }: RootState) =>
  app.currentSwitchRoute === SwitchRoutes.LoggedInStack && auth.customerId;

/** How an order has ended whose customer was logged out first. Nothing if somebody else logs in next. */
export async function learnInNextLogin<Order, Result>(
  store: AppStore,
  { customerId, request, submission, verdict }: FollowedRequest<Order, Result>,
): Promise<Outcome<Result>['kind'] | undefined> {
  const whoIsIn = await firstValueFrom(observeState(store, selectWhoIsIn).pipe(filter(Boolean)));
  if (whoIsIn !== customerId) return undefined;
  const known = verdict();
  // Later, the same order given again is carried out twice, and the notice says that it never is.
  const unanswered = isKept(request.sentAt) ? 'unanswered' : undefined;
  if (known || !submission.find) return known?.kind ?? unanswered;
  return submission.find(request).then(
    (found) => found?.kind ?? 'refused',
    () => unanswered,
  );
}
