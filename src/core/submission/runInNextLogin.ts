import { first } from 'rxjs';
import { SwitchRoutes } from '#/core/navigation/routes';
import { observeState } from '#/core/state/observeState';
import type { AppStore, RootState } from '#/core/state/types';

const selectWhoIsIn = ({ app, auth }: RootState) =>
  app.currentSwitchRoute === SwitchRoutes.LoggedInStack && auth.customerId;

/** For what one customer alone may read. If somebody else logs in next, it is dropped. */
export function runInNextLogin(store: AppStore, customerId: string | null, action: () => void): void {
  observeState(store, selectWhoIsIn)
    .pipe(first(Boolean))
    .subscribe((whoIsIn) => whoIsIn === customerId && action());
}
