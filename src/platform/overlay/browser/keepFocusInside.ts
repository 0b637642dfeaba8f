/** For a press of Tab in the browser: after the last control of `dialog` comes its first. */
export function keepFocusInside(dialog: HTMLElement, event: KeyboardEvent) {
  // The camera's picture has a tab index too, and never takes the focus.
  const stops = [...dialog.querySelectorAll<HTMLElement>('*')].filter(
    (element) => element.tabIndex >= 0 && !element.matches(':disabled, video:not([controls])') && element.offsetParent,
  );
  if (event.shiftKey) stops.reverse();
  const focused = document.activeElement;
  const isOnAStop = focused !== dialog && dialog.contains(focused);
  if (isOnAStop && focused !== stops.at(-1)) return;

  event.preventDefault();
  stops[0]?.focus();
}
