import { distinctUntilChanged, Observable } from 'rxjs';
import type { AppStore, RootState } from './types';

/** What `select` gives now, and again whenever it changes. */
export function observeState<Value>(store: AppStore, select: (state: RootState) => Value): Observable<Value> {
  return new Observable<Value>((subscriber) => {
    const report = () => subscriber.next(select(store.getState()));
    const unsubscribe = store.subscribe(report);
    report();
    return unsubscribe;
  }).pipe(distinctUntilChanged());
}
