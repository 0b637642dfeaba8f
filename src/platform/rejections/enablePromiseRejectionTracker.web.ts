export function enablePromiseRejectionTracker(onUnhandled: (reason: unknown) => void): void {
  window.onunhandledrejection = (event) => {
    event.preventDefault();
    onUnhandled(event.reason);
  };
}
