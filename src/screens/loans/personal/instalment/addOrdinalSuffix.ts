/*
 * Adds the ordinal ending to a number in English and returns the bare number in other languages.
 */
import { SupportedLanguages } from '#/core/texts/languages';

const SUFFIXES = ['th', 'st', 'nd', 'rd'];

export function addOrdinalSuffix(number: number, language: SupportedLanguages): string {
  if (language !== SupportedLanguages.En) return String(number);
  // The tens digit decides: 112 gives 11, then 1, so it takes "th" and not "nd", while 22 gives 2
  // and takes "nd".
  const isTeen = Math.floor(number / 10) % 10 === 1;
  // Last digits from 4 to 9 lie beyond the list, and the undefined they yield falls back to "th".
  return `${number}${(!isTeen && SUFFIXES[number % 10]) || 'th'}`;
}
