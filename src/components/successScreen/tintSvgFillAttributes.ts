const FILL_ATTRIBUTE = /(?<![\w-])fill=(?:"(?:\\.|[^"\\])*"|'(?:\\.|[^'\\])*')/g;

/** The markup of a vector drawing with every fill in one colour. Nothing uses it yet. */
export function tintSvgFillAttributes(markup: string, color: string): string {
  return markup.replace(FILL_ATTRIBUTE, () => `fill="${color}"`);
}
