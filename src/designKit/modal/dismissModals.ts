const openModals = new Set<() => void>();

/** `goBack` does what the back button does. Returns the function that takes the modal out again. */
export function registerModal(goBack: () => void): () => void {
  openModals.add(goBack);
  return () => void openModals.delete(goBack);
}

/** Closes whatever back would close, the topmost first. For a page that comes to the front by itself. */
export function dismissModals() {
  for (const goBack of [...openModals].reverse()) goBack();
}
