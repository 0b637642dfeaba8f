import { ANIMATION_DURATION } from './modalAnimation';

const openModals = new Set<() => void>();
const uninterrupted = new Set<() => void>();
const waiting = new Set<() => void>();

function endWait() {
  if (uninterrupted.size > 0) return;
  const due = [...waiting];
  waiting.clear();
  for (const work of due) whenUninterrupted(work);
}

/** `goBack` does what the back button does. Returns the function that takes the modal out again. */
export function registerModal(goBack: () => void, isUninterrupted = false): () => void {
  openModals.add(goBack);
  if (isUninterrupted) uninterrupted.add(goBack);
  return () => {
    openModals.delete(goBack);
    // It still lies there while it fades, and the next alert comes in after that.
    if (uninterrupted.delete(goBack)) setTimeout(endWait, 2 * ANIMATION_DURATION);
  };
}

/** Runs at once, or when the customer is through with a security check or an alert. */
export function whenUninterrupted(work: () => void): void {
  if (uninterrupted.size > 0) waiting.add(work);
  else work();
}

/** The topmost first. */
export const getOpenModals = () => [...openModals].reverse();

/**
 * Closes whatever back would close and still lies in front. Call it when a page has come to the front by itself: the
 * sheets of a screen that it covers have made way, and come back with that screen.
 */
export function dismissModals(modals = getOpenModals()) {
  for (const goBack of modals) if (openModals.has(goBack)) goBack();
}
