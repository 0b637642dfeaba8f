/**
 * Trims each text and keeps the https addresses, in order.
 */
export const cleanImageUrls = (texts: readonly string[]): string[] =>
  texts.map((text) => text.trim()).filter((address) => address.startsWith('https://'));
