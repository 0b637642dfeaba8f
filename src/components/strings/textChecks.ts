export const alphanumericCharactersOnly = (text: string) => /^[a-z\d]*$/i.test(text);

export const hasUTF8ControlCode = (text: string) => /\p{Cc}/u.test(text);

/** A tag, or a character entity such as "&amp;". */
export const hasXmlFormat = (text: string) => /<[^<>]*>|&#?\w+;/.test(text);

/** Digits that count up or down. Letters do not count: "Hurst" and "Stuart" are names. */
export function hasAnyConsecutiveSequence(text: string, length: number): boolean {
  return Array.from({ length: text.length - length + 1 }, (_, start) => text.slice(start, start + length)).some(
    (run) => '0123456789'.includes(run) || '9876543210'.includes(run),
  );
}
