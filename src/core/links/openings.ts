import { useSyncExternalStore } from 'react';

let underWay = 0;
const listeners = new Set<() => void>();

function change(by: number) {
  underWay += by;
  for (const notify of listeners) notify();
}

function watch(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

/** A pressed link or push may have to ask the bank where it leads, and the customer waits for its screen. */
export async function whileOpening(open: () => unknown): Promise<void> {
  change(1);
  try {
    await open();
  } finally {
    change(-1);
  }
}

export const useIsOpeningFromOutside = (): boolean => useSyncExternalStore(watch, () => underWay > 0);
