import { useSyncExternalStore } from 'react';
import { AppState } from 'react-native';
import { type Day, getHKTNow, toHongKongDay } from './hongKongTime';

const listeners = new Set<() => void>();
let stopWatching: (() => void) | undefined;

function watchMidnight() {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const check = () => {
    clearTimeout(timer);
    timer = setTimeout(check, getHKTNow().endOf('day').valueOf() + 1 - Date.now());
    for (const listener of listeners) listener();
  };
  // Timers stand still while the phone sleeps.
  const appState = AppState.addEventListener('change', check);
  check();
  return () => {
    clearTimeout(timer);
    appState.remove();
  };
}

function subscribe(listener: () => void) {
  stopWatching ??= watchMidnight();
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
    if (listeners.size > 0) return;
    stopWatching?.();
    stopWatching = undefined;
  };
}

/** Today in Hong Kong, for rendering: the compiler would keep a day that is read from the clock. */
export function useHongKongToday(): Day {
  return useSyncExternalStore(subscribe, toHongKongDay);
}
