/** A phone marks the focused control itself. */
export function FocusRing() {
  return null;
}
