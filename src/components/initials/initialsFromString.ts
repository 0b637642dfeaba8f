import { hasNonEnglishCharacters, stripEmojis } from '#/components/strings/characters';

export function initialsFromString(name: string): string {
  const text = stripEmojis(name).trim();
  // By code point: some Chinese surnames take two code units.
  if (hasNonEnglishCharacters(text)) return [...text][0] ?? '';

  const [first = '', ...others] = text.split(' ').flatMap((word) => /[A-Za-z]/.exec(word)?.[0] ?? []);
  return others.length === 0 ? first : (first + others.at(-1)).toUpperCase();
}
