/**
 * Reads a UnionPay text into a tree of tags and judges whether that tree has the right form.
 * Parsing calls itself for the nested tags, so a value is either text or another tree, and the
 * validity rules have to tell the two apart.
 */
type UnionPayTree = { [tag: string]: string | UnionPayTree | undefined };

const NESTED_TAGS = ['62', '64'];
const HEADER_LENGTH = 4;

/** Null for a text that is not well formed. */
export function parseUnionPayQr(rawCode: string): UnionPayTree | null {
  const tree: UnionPayTree = {};
  let rest = rawCode;
  while (rest.length >= HEADER_LENGTH) {
    const [tag, length] = [rest.slice(0, 2), rest.slice(2, HEADER_LENGTH)];
    const end = HEADER_LENGTH + Number(length);
    // A length such as ab gives NaN, and no comparison with NaN is true, so the digit test is what
    // refuses it.
    if (!/^\d\d$/.test(length) || end > rest.length) return null;
    const value = rest.slice(HEADER_LENGTH, end);
    // A nested value that cannot be parsed stays as text, which isValidUnionPayQr then refuses for
    // tag 64.
    tree[tag] = (NESTED_TAGS.includes(tag) && parseUnionPayQr(value)) || value;
    rest = rest.slice(end);
  }
  return rest ? null : tree;
}

const MANDATORY = {
  '00': /^01$/,
  '15': /^[\s\S]{31,}$/,
  '52': /^\d{4}$/,
  '53': /^\d{3}$/,
  '58': /^[a-z]{2}$/i,
  '59': /^[ -~]{0,25}$/,
  '60': /^[ -~]{0,15}$/,
  '63': /^[\da-f]{4}$/i,
};
const OPTIONAL = { '54': /^\d{1,10}(\.\d{0,2})?$/, '55': /^0[123]$/ };

/** Of the checksum only the form is checked; the bank verifies its value. */
export function isValidUnionPayQr(tree: UnionPayTree): boolean {
  const has = (tag: string) => tree[tag] !== undefined;
  const fits = ([tag, pattern]: [string, RegExp]) => typeof tree[tag] === 'string' && pattern.test(tree[tag]);
  const otherLanguage = tree['64'];
  // Tags 56 and 57 are tied to 55 both ways: each must be there with its own value, 02 or 03, and
  // must be missing otherwise.
  return (
    Object.entries(MANDATORY).every(fits) &&
    Object.entries(OPTIONAL).every((rule) => !has(rule[0]) || fits(rule)) &&
    has('56') === (tree['55'] === '02') &&
    has('57') === (tree['55'] === '03') &&
    (otherLanguage === undefined ||
      (typeof otherLanguage === 'object' && '00' in otherLanguage && '01' in otherLanguage))
  );
}
