let arrival: HTMLElement | undefined;

/** True when the control that had the focus has gone. */
export function isFocusLost(): boolean {
  const focused = document.activeElement;
  return !focused || focused === document.body || focused.getClientRects().length === 0;
}

/** Gives the focus to the step that came last, if it still shows. */
export function focusArrival(): void {
  if (!arrival?.isConnected) return;
  const heading = arrival.querySelector<HTMLElement>('h1, h2, h3, [role="heading"]');
  // A step without a heading is named after what it asks first.
  const field = heading ? null : arrival.querySelector('input[aria-label], textarea[aria-label]');
  arrival.role = field && 'group';
  arrival.ariaLabel = field?.getAttribute('aria-label') ?? null;

  const target = heading ?? arrival;
  target.tabIndex = -1;
  target.style.outline = 'none';
  target.focus({ preventScroll: true });
}

/** Remembers the newest step: a dialog that closes over it finds its opener gone. */
export function setArrival(element: HTMLElement): void {
  arrival = element;
}
