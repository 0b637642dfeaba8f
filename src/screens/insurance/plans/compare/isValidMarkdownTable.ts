const HEAD_AND_DIVIDER = /^\|[^\r\n]*\|\n\|\s*[:-]/m;
const ROW_END = /\|[^\r\n]*\|(?:\n|$)/;

/** Lines that end in a carriage return make no table: normalise them first. */
export function isValidMarkdownTable(text: string): boolean {
  const start = HEAD_AND_DIVIDER.exec(text);
  return start !== null && ROW_END.test(text.slice(start.index + start[0].length));
}
