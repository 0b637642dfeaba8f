/** Takes the line breaks of a fixed width out of a text. Paragraphs, lists and short lines keep theirs. */
export const unwrapLines = (text: string) => text.replace(/(?<=[^\n]{53})\n[ \t]*(?=[^\s\d\-*=(•])(?!Copyright)/g, ' ');
