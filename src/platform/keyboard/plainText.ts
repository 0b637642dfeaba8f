/** The ten digits of each script stand in a row. */
function toPlainDigit(digit: string): string {
  const code = digit.codePointAt(0) ?? 0;
  let value = 0;
  while (/\p{Nd}/u.test(String.fromCodePoint(code - value - 1))) value += 1;
  return String(value % 10);
}

/**
 * What was typed or pasted, with the digits that the bank knows. Chinese keyboards write in full width, and the number
 * pad of a phone in Arabic, Urdu or Nepali has digits of its own, a point and a comma.
 */
export const toPlainText = (typed: string): string =>
  typed
    .normalize('NFKC')
    .replace(/\p{Nd}/gu, toPlainDigit)
    .replace('٫', '.')
    .replace(/[،٬]/g, ',');
