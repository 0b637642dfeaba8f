/** Typographic quotes and dashes count as English: phone keyboards put them in unasked. */
const NOT_ENGLISH = /[^\x20-\x7e\t\r\n‘’“”–—]/;

const KEYCAP = /[#*0-9]\ufe0f?\u20e3/gu;
const EMOJI_PART =
  /(?![©®™](?!\ufe0f))\p{Extended_Pictographic}|[\u{1f1e6}-\u{1f1ff}\u{1f3fb}-\u{1f3ff}\u{e0020}-\u{e007f}]|\u200d|\ufe0f/gu;

/** The wide commas, brackets and digits of Chinese keyboards count as English too, and so do pasted blanks of all kinds. */
export function hasNonEnglishCharacters(text: string): boolean {
  return NOT_ENGLISH.test(text.normalize('NFKC'));
}

/** True when the text holds at least `count` English letters. */
export function hasAlphaCharacters(text: string, count = 1): boolean {
  return text.replace(/[^a-z]/gi, '').length >= count;
}

/** For what other banks carry. */
export const withPlainPunctuation = (text: string): string => text.replace(/[‘’]/g, "'").replace(/[–—]/g, '-');

export function stripEmojis(text: string): string {
  return text.replace(KEYCAP, '').replace(EMOJI_PART, '');
}
