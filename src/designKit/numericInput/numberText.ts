import { Decimal } from 'decimal.js';
import { toPlainText } from '#/platform/keyboard/plainText';

/** With two decimals this stays within the fifteen digits that a number holds exactly. */
const MAX_WHOLE_DIGITS = 12;
const MAX_DIGITS = 15;

/** A number as people copy it, with or without a currency: "HK$ 1,234.50". */
const PASTED_NUMBER = /^[^\d.,(−-]*((?:\d{1,3}(?:[, ]\d{3})+|\d*)(?:\.\d*)?)[^\d.,]*$/;

const IN_THOUSANDS = /^[1-9]\d{0,2}(,\d{3})+$/;

export type NumberRules = {
  decimalPlace: number;
  maxValue?: number;
};

export function readNumber(text: string): number | undefined {
  return /\d/.test(text) ? Number(text) : undefined;
}

export function writeNumber(value: number | undefined, decimalPlace: number): string {
  if (value === undefined || !Number.isFinite(value)) return '';
  const decimal = new Decimal(value);
  const isHalfWrittenCents = decimalPlace === 2 && decimal.decimalPlaces() === 1;
  return isHalfWrittenCents ? decimal.toFixed(2) : decimal.toFixed();
}

/** What an edit put in, and the text that it left standing on either side. */
function findEdit(previous: string, edited: string, selection: { start: number; end: number }) {
  const before = previous.slice(0, selection.start);
  const after = previous.slice(selection.end);
  const isAtSelection =
    edited.length >= before.length + after.length && edited.startsWith(before) && edited.endsWith(after);
  if (isAtSelection) return { before, added: edited.slice(before.length, edited.length - after.length), after };
  if (/^[\d.]*$/.test(edited) && edited.length < previous.length) {
    const cut = edited.endsWith(after) ? edited.length - after.length : selection.start;
    return { before: edited.slice(0, cut), added: '', after: edited.slice(cut) };
  }
  return { before: '', added: edited, after: '' };
}

function readAddition(added: string, { decimalPlace }: NumberRules): string | undefined {
  const text = toPlainText(added).replace('。', '.');
  // Many keypads have a comma for the point, whatever the phone's language. Dropped, it would make 10,50 into 1050.
  if (text === ',') return '.';
  if (text.length <= 1) return /^[\d.]?$/.test(text) ? text : undefined;

  // "12,5" and "1.234,50" do not match: guessing could be wrong a hundredfold.
  const [whole = '', fraction] = text.match(PASTED_NUMBER)?.[1]?.replace(/[, ]/g, '').split('.') ?? [];
  if (!whole && !fraction) return undefined;
  return fraction === undefined || decimalPlace === 0 ? whole : `${whole}.${fraction.slice(0, decimalPlace)}`;
}

function isWithinRules(text: string, { decimalPlace, maxValue = Number.POSITIVE_INFINITY }: NumberRules): boolean {
  const [whole = '', fraction, ...more] = text.split('.');
  if (more.length > 0 || (fraction !== undefined && (decimalPlace === 0 || fraction.length > decimalPlace)))
    return false;
  if (whole.length > MAX_WHOLE_DIGITS || whole.length + (fraction?.length ?? 0) > MAX_DIGITS) return false;
  return (readNumber(text) ?? 0) <= maxValue;
}

/**
 * The text of a number field after an edit, and where the cursor belongs if that is not the text
 * that was typed. An edit that breaks the rules changes nothing.
 *
 * `spelling` is the text with the commas that were typed into it; hand it back with the next edit. A comma
 * is the point until a third digit, too many for cents, shows that it stood between thousands.
 */
export function editNumberText(
  previous: string,
  edited: string,
  selection: { start: number; end: number },
  rules: NumberRules,
  spelling = previous,
): { text: string; cursor: number; spelling?: string } {
  const refusal = { text: previous, cursor: selection.end, spelling };
  const { before, added, after } = findEdit(previous, edited, selection);

  // Deleting leaves zeros in front, so that the 1 of 1000 can be replaced. It is refused only
  // where it makes too large a number, as taking out the point can.
  if (!added) {
    const isAllowed = isWithinRules(edited, rules) || (readNumber(edited) ?? 0) <= (readNumber(previous) ?? 0);
    return isAllowed ? { text: edited, cursor: before.length } : refusal;
  }

  const addition = readAddition(added, rules);
  if (addition === undefined) return refusal;
  const isKeyAtEnd = added.length === 1 && before === previous;
  const spelt = isKeyAtEnd ? spelling + toPlainText(added) : undefined;
  const head =
    spelt && rules.decimalPlace < 3 && IN_THOUSANDS.test(spelt)
      ? spelt.replaceAll(',', '')
      : (before + addition).replace(/^0+(?=\d)/, '').replace(/^\./, '0.');
  return isWithinRules(head + after, rules) ? { text: head + after, cursor: head.length, spelling: spelt } : refusal;
}

/** The text in thousands, cut at the ends of the selection: what is before it, in it and after it. */
export function groupAroundSelection(
  text: string,
  { start, end }: { start: number; end: number },
): [string, string, string] {
  const wholeLength = text.search(/\.|$/);
  const characters = Array.from(text, (character, index) => {
    const digitsLeft = wholeLength - index - 1;
    return digitsLeft > 0 && digitsLeft % 3 === 0 && character !== '-' ? `${character},` : character;
  });
  return [characters.slice(0, start).join(''), characters.slice(start, end).join(''), characters.slice(end).join('')];
}
