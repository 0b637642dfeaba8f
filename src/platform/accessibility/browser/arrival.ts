const FIRST_WORDS = 'h1, h2, h3, [role="heading"], input[aria-label], textarea[aria-label]';

/** What has the focus when no control has it: a page, a heading, the ground of a dialog. */
export const PLAIN_GROUND = 'body, [tabindex="-1"]:not(input, textarea)';

let arrival: HTMLElement | undefined;
let page: HTMLElement | undefined;

/** True when the control that had the focus has gone. */
export function isFocusLost(): boolean {
  const focused = document.activeElement;
  return !focused || focused === document.body || focused.getClientRects().length === 0;
}

/** For a page that has come to the front: the control that had the focus may have gone with the one before. */
export function enterPage(element: HTMLElement): void {
  page = element;
  if (isFocusLost()) element.focus({ preventScroll: true });
}

/** For a dialog that closes and has nothing to give the focus back to. */
export function focusFront(): void {
  focusArrival();
  if (isFocusLost()) page?.focus({ preventScroll: true });
}

/** Gives the focus to the step that came last, if it still shows. */
export function focusArrival(): void {
  if (!arrival?.isConnected) return;
  const first = arrival.querySelector<HTMLElement>(FIRST_WORDS);
  // A step that asks before any heading is named after its question.
  const question = first?.matches('input, textarea') ? first.ariaLabel : null;
  arrival.role = question && 'group';
  arrival.ariaLabel = question;

  const target = question || !first ? arrival : first;
  // The name is for the arrival alone: later the question may be another, or in another language.
  const forgetName = () => Object.assign(target, { role: null, ariaLabel: null });
  if (question) target.addEventListener('blur', forgetName, { once: true });
  target.tabIndex = -1;
  target.style.outline = 'none';
  target.focus({ preventScroll: true });
}

/** Remembers the newest step: a dialog that closes over it finds its opener gone. */
export function setArrival(element: HTMLElement): void {
  arrival = element;
}
