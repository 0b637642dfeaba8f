type Tracking = { allRejections: boolean; onUnhandled: (id: number, reason: unknown) => void };

declare const HermesInternal: { enablePromiseRejectionTracker?: (tracking: Tracking) => void } | null | undefined;

/** Reports every rejected promise that nobody handles, where the runtime can tell. A later call replaces the earlier. */
export function enablePromiseRejectionTracker(onUnhandled: (reason: unknown) => void): void {
  if (typeof HermesInternal === 'undefined') return;
  HermesInternal?.enablePromiseRejectionTracker?.({
    allRejections: true,
    onUnhandled: (_id, reason) => onUnhandled(reason),
  });
}
