const openModals = new Set<() => void>();

/** `goBack` does what the back button does. Returns the function that takes the modal out again. */
export function registerModal(goBack: () => void): () => void {
  openModals.add(goBack);
  return () => void openModals.delete(goBack);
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
