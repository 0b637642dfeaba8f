/**
 * Parses a subset of Markdown into a tree of typed nodes. The source is cut into lines, and block
 * readers are tried in a fixed order on the lines that are left; the one that fits returns its
 * node and the number of lines it took. Lines that no reader claims become a paragraph. Quotes and
 * list items strip their prefix and have their inside read as blocks again, while running text
 * goes through one inline pattern that recurses into marks.
 */
export type MarkdownNodeType =
  | 'body'
  | `heading${1 | 2 | 3}`
  | 'paragraph'
  | 'blockquote'
  | 'hr'
  | 'bulletList'
  | 'orderedList'
  | 'listItem'
  | 'table'
  | 'tr'
  | 'th'
  | 'td'
  | 'text'
  | 'strong'
  | 'em'
  | 'strikethrough'
  | 'code'
  | 'link';

export type MarkdownNode = {
  type: MarkdownNodeType;
  children: MarkdownNode[];
  /** The characters of a text, the address of a link, the marker of a list item. */
  content: string;
};

/** A block and the number of lines that it took, or nothing when the lines start with another kind. */
type BlockReader = (lines: string[]) => [block: MarkdownNode, length: number] | undefined;

const HEADING = /^ {0,3}(#{1,6})\s+(.*)$/;
/**
 * The back reference asks for the same sign three times or more, with blanks allowed between: "- -
 * -" fits and "-*-" doesn't.
 */
const RULE = /^ {0,3}([-*_])(?: *\1){2,} *$/;
const QUOTE = /^ {0,3}> ?/;
/**
 * A blank must follow the marker, so "3.5%" at the start of a line opens no list.
 */
const LIST_ITEM = /^( *)([-*+]|\d{1,9}[.)]) +(.*)$/;
const TABLE_DIVIDER = /^[\s|:-]+$/;
const ROW_GOES_ON = /\|\s*\\\s*$/;

// Unlike the standard, a mark may touch punctuation: Chinese has no blank to put after "**注意：**".
// Four stars or more are the mask of a number, and no mark.
const INLINE = new RegExp(
  [
    /\\([!-/:-@[-`{-~])/,
    /`([^`]+)`/,
    /(!?)\[([^[\]]*)\]\(\s*((?:[^\s()]|\([^\s()]*\))*)(?:\s+"[^"]*")?\s*\)/,
    /<((?:https?|mailto|tel):[^\s<>]+)>/,
    /(?<!\*)\*\*(?!\*\*)(\S[\s\S]*?)\*\*(?!\*)/,
    /\b__(\S[\s\S]*?)__\b/,
    /~~(\S[\s\S]*?)~~/,
    /(?<!\*)\*([^\s*](?:[^*]|\*\*[^*]+\*\*)*?)(?<!\s)\*(?!\*)/,
    /\b_([^\s_][^_]*)_\b/,
    /<br ?\/?>/,
  ]
    .map(({ source }) => source)
    .join('|'),
  'g',
);

function node(type: MarkdownNodeType, children: MarkdownNode[] = [], content = ''): MarkdownNode {
  return { type, children, content };
}

const text = (content: string) => node('text', [], content);
const isBlank = (line: string) => line.trim() === '';
const indentOf = (line: string) => line.search(/\S/);

/**
 * Counts the lines at the start that pass. Without a failing line findIndex gives -1, which means
 * that all of them pass.
 */
function countWhile(lines: string[], test: (line: string, index: number) => boolean): number {
  const end = lines.findIndex((line, index) => !test(line, index));
  return end < 0 ? lines.length : end;
}

function readMark(match: RegExpExecArray): MarkdownNode {
  // The names follow the order of the groups in INLINE, so a group added or moved there must be
  // added or moved here. Groups of the alternatives that didn't match are undefined, whereas an
  // empty label is a match, hence its own test below.
  const [, escaped, code, picture, label, address, bareAddress, ...marked] = match;
  const [starred, underscored, struck, slantedByStar, slantedByUnderscore] = marked;
  const strong = starred ?? underscored;
  const slanted = slantedByStar ?? slantedByUnderscore;

  if (escaped) return text(escaped);
  // The inside of code is not parsed again, so marks in it stay as written.
  if (code) return node('code', [text(code)]);
  // A picture from an address in the content is never fetched; its description stands in for it.
  if (label !== undefined) return picture ? text(label) : node('link', parseInline(label), address);
  if (bareAddress) return node('link', [text(bareAddress)], bareAddress);
  // The inside is parsed again: "***both***" leaves "*both*" between the outer pairs, which gives
  // strong around em.
  if (strong) return node('strong', parseInline(strong));
  if (struck) return node('strikethrough', parseInline(struck));
  if (slanted) return node('em', parseInline(slanted));
  // The line break tag has no group, so it is what remains here.
  return text('\n');
}

function parseInline(source: string): MarkdownNode[] {
  const nodes: MarkdownNode[] = [];
  let position = 0;
  // matchAll works on a copy of the pattern, so the recursion through readMark can't disturb the
  // position of this loop, although both use the same global expression.
  for (const match of source.matchAll(INLINE)) {
    if (match.index > position) nodes.push(text(source.slice(position, match.index)));
    nodes.push(readMark(match));
    position = match.index + match[0].length;
  }
  if (position < source.length) nodes.push(text(source.slice(position)));
  return nodes;
}

const readHeading: BlockReader = ([line = '']) => {
  const [, marks, title = ''] = HEADING.exec(line) ?? [];
  if (!marks) return undefined;
  // One mark gives heading1 and two give heading2; three to six run past the pair and become
  // heading3.
  const type = (['heading1', 'heading2'] as const)[marks.length - 1] ?? 'heading3';
  return [node(type, parseInline(title.trim())), 1];
};

const readRule: BlockReader = ([line = '']) => (RULE.test(line) ? [node('hr'), 1] : undefined);

const readQuote: BlockReader = (lines) => {
  const length = countWhile(lines, (line) => QUOTE.test(line));
  if (length === 0) return undefined;
  // One sign is taken off each line, so "> > a" becomes a quote within a quote through the
  // recursion.
  const quoted = lines.slice(0, length).map((line) => line.replace(QUOTE, ''));
  return [node('blockquote', parseBlocks(quoted)), length];
};

/**
 * The pattern alone would also accept "---" or "| |", so a bar and a dash are both required.
 */
const isTableDivider = (line: string) => TABLE_DIVIDER.test(line) && line.includes('|') && line.includes('-');

/**
 * An escaped bar stays in its cell with its backslash, which the inline parser removes later. A
 * last cell without a closing bar still counts, and an empty line gives no cells.
 */
const cellsOf = (line: string): string[] =>
  line
    .trim()
    .replace(/^\|/, '')
    .match(/(?:\\.|[^|\\])*\||(?:\\.|[^|\\])+$/g)
    ?.map((cell) => cell.replace(/\|$/, '').trim()) ?? [];

/** A backslash after the last bar continues each cell on the next line. */
function rowsOf(lines: readonly string[]): string[][] {
  const rows: string[][] = [];
  let isContinued = false;
  for (const line of lines) {
    const cells = cellsOf(line.replace(ROW_GOES_ON, '|'));
    // A continued line takes the row above back off the list, and the joined row takes its place.
    const above = isContinued ? (rows.pop() ?? []) : [];
    const width = Math.max(above.length, cells.length);
    // Empty parts are dropped before joining: "| a | b | \" followed by "| | c |" gives "a" and
    // "b", line break, "c".
    rows.push(Array.from({ length: width }, (_, column) => [above[column], cells[column]].filter(Boolean).join('\n')));
    isContinued = ROW_GOES_ON.test(line);
  }
  return rows;
}

/** The divider stands under the header, or first in a table that has none. */
const readTable: BlockReader = (lines) => {
  // Without a header the first line is the divider itself, and it then sets the number of columns
  // too.
  const headerLength = isTableDivider(lines[0] ?? '') ? 0 : 1;
  const [header = '', divider = ''] = [lines[0], lines[headerLength]];
  if (!header.includes('|') || !isTableDivider(divider)) return undefined;

  const columns = cellsOf(header);
  // Rows are fitted to that number: missing cells are drawn empty and surplus ones are dropped.
  const row = (cells: string[], type: 'th' | 'td') =>
    node(
      'tr',
      columns.map((_, column) => node(type, parseInline(cells[column] ?? ''))),
    );

  const length = countWhile(lines, (line) => line.includes('|'));
  const body = rowsOf(lines.slice(headerLength + 1, length)).map((cells) => row(cells, 'td'));
  return [node('table', headerLength ? [row(columns, 'th'), ...body] : body), length];
};

const readList: BlockReader = (lines) => {
  const [, margin = '', firstMarker] = LIST_ITEM.exec(lines[0] ?? '') ?? [];
  if (!firstMarker) return undefined;
  const firstNumber = Number.parseInt(firstMarker, 10);
  const isOrdered = !Number.isNaN(firstNumber);
  // A line belongs to an item when it is indented at least two blanks deeper than the list. A
  // blank line has indentation -1 and is tested separately.
  const isNested = (line: string) => indentOf(line) > margin.length + 1;

  const items: MarkdownNode[] = [];
  let length = 0;
  while (length < lines.length) {
    const [line = '', ...below] = lines.slice(length);
    const [, , marker, firstLine = ''] = LIST_ITEM.exec(line) ?? [];
    // A line such as "- - -" looks like an item but is a rule, and a change between numbers and
    // bullets starts a new list.
    if (!marker || RULE.test(line) || /\d/.test(marker) !== isOrdered) break;

    const rest = below.slice(
      0,
      countWhile(below, (next) => isBlank(next) || isNested(next)),
    );
    // Takes off at most the width of margin, marker and blanks. Under "3. b" that is three, so "
    // - c" becomes "- c" and is read as a nested list; deeper lines keep the surplus.
    const indentation = new RegExp(`^ {1,${line.length - firstLine.length}}`);
    const blocks = parseBlocks([firstLine, ...rest.map((next) => next.replace(indentation, ''))]);
    // Only the first number counts: "3." and "3." are shown as 3 and 4, since the length is read
    // before the push.
    items.push(node('listItem', blocks, isOrdered ? `${firstNumber + items.length}.` : '•'));
    length += 1 + rest.length;
  }
  return [node(isOrdered ? 'orderedList' : 'bulletList', items), length];
};

function readMarkedBlock(lines: string[]): ReturnType<BlockReader> {
  // Rules must be tried before lists. For "- - -" readList would stop at its first line and report
  // a length of zero, and parseBlocks would never get on.
  return readHeading(lines) ?? readRule(lines) ?? readQuote(lines) ?? readTable(lines) ?? readList(lines);
}

/** Editors break a line where they want it broken, so line breaks are kept. */
function readParagraph(lines: string[]): [MarkdownNode, number] {
  // The first line is taken unseen, because every reader has already refused it and a length of
  // zero would loop forever. Two lines are enough to tell where another block starts, as a table
  // needs just its header and divider.
  const length = countWhile(
    lines,
    (line, index) => index === 0 || !(isBlank(line) || readMarkedBlock(lines.slice(index, index + 2))),
  );
  const source = lines.slice(0, length).map((line) => line.trim());
  return [node('paragraph', parseInline(source.join('\n'))), length];
}

function parseBlocks(lines: string[]): MarkdownNode[] {
  const blocks: MarkdownNode[] = [];
  // Blank lines are skipped here and after each block, so a reader always starts on a line with
  // content.
  let rest = lines.slice(countWhile(lines, isBlank));
  while (rest.length > 0) {
    const [block, length] = readMarkedBlock(rest) ?? readParagraph(rest);
    blocks.push(block);
    rest = rest.slice(length);
    rest = rest.slice(countWhile(rest, isBlank));
  }
  return blocks;
}

/** Reads the Markdown that content editors write. HTML in it is shown as text, never obeyed. */
export function parseMarkdown(source: string): MarkdownNode {
  // Tabs become blanks first, because indentation is counted in characters. A carriage return with
  // its line feed is one break and adds no empty line.
  return node('body', parseBlocks(source.replaceAll('\t', '    ').split(/\r\n?|\n/)));
}
