/**
 * Turns the current time in milliseconds into a base-36 string.
 */
export function generateShortId(): string {
  return Date.now().toString(36);
}
