import { withPlainPunctuation } from '#/components/strings/characters';
import { RequirementFieldGroupTypeEnum, type RequirementValueInput } from '#/core/graphql/schema.generated';
import { toPlainText } from '#/platform/keyboard/plainText';
import type { RemitRecipient } from '../remitSlice';
import type { RequirementGroupFragment } from './requirements.generated';

export type RequirementField = Omit<RequirementGroupFragment['group'][number], '__typename'>;
export type RequirementGroups = readonly { group: readonly RequirementField[] }[];
/** What was entered, by each field's key without the address prefix. */
export type Details = Readonly<Record<string, string | undefined>>;

export const ADDRESS_PREFIX = 'address.';

export const detailKeyOf = ({ key }: { key: string }) => key.replace(ADDRESS_PREFIX, '');

export const fieldsOf = (groups: RequirementGroups = []) => groups.flatMap(({ group }) => group.slice(0, 1));

export const isChoice = ({ type }: RequirementField) =>
  type === RequirementFieldGroupTypeEnum.Radio || type === RequirementFieldGroupTypeEnum.Select;

export const toValueInputs = (details: Details = {}): RequirementValueInput[] =>
  Object.entries(details).flatMap(([key, value]) => (value?.trim() ? { key, value: value.trim() } : []));

export const convertSavedRecipientToRecipientDetail = ({ details }: RemitRecipient): Details =>
  Object.fromEntries(details.map((detail) => [detailKeyOf(detail), detail.value]));

/** The whole value must match. A pattern that cannot be read is left to the bank to check. */
export function isValueValidInRegexp(value: string, pattern: string | null | undefined): boolean {
  if (!pattern) return true;
  try {
    return new RegExp(`^(?:${pattern})$`).test(value);
  } catch {
    return true;
  }
}

/** Those that are more than a letter with an accent. */
const PLAIN_LETTERS: Record<string, string> = {
  ...{ Æ: 'AE', æ: 'ae', Œ: 'OE', œ: 'oe', ß: 'ss', Þ: 'TH', þ: 'th' },
  ...{ Ø: 'O', ø: 'o', Ł: 'L', ł: 'l', Đ: 'D', đ: 'd', Ð: 'D', ð: 'd', ı: 'i' },
};

const toPlainLetters = (text: string) =>
  [...text.normalize('NFD').replace(/\p{M}/gu, '')].map((letter) => PLAIN_LETTERS[letter] ?? letter).join('');

/**
 * The text in the first spelling that fits. Phones write capitals and quotes of their own, people have accents in their
 * names, and account numbers are printed, and so pasted, in groups.
 */
export function fitToPattern(typed: string, pattern: string | null | undefined): string {
  // Still being written: so an iPhone parts Pinyin, and a Mac shows an accent before its letter.
  if (/[\u2006\p{Sk}]/u.test(typed)) return typed;
  const text = withPlainPunctuation(typed);
  const bare = toPlainLetters(toPlainText(text));
  // Where blanks are allowed, something else is wrong, such as the length of a name.
  const joined = pattern?.includes(' ') ? [] : [/\s/g, /[\s-]/g].map((gaps) => bare.replace(gaps, ''));
  const spellings = [text, bare, ...joined].flatMap((each) => [each, each.toUpperCase()]);
  return spellings.find((each) => isValueValidInRegexp(each, pattern)) ?? text;
}

function isFieldValid(field: RequirementField, details: Details): boolean {
  const value = details[detailKeyOf(field)]?.trim();
  if (!value) return !field.required;
  return isChoice(field)
    ? (field.valuesAllowed ?? []).some(({ key }) => key === value)
    : isValueValidInRegexp(value, field.pattern);
}

export const isFormComplete = (groups: RequirementGroups, details: Details) =>
  fieldsOf(groups).every((field) => isFieldValid(field, details));

/** A row of radio buttons starts on its first, as the bank assumes when it draws the other fields. */
export function withDefaults(groups: RequirementGroups | undefined, details: Details): Details {
  const unanswered = fieldsOf(groups).filter(
    (field) => field.type === RequirementFieldGroupTypeEnum.Radio && !isFieldValid(field, details),
  );
  return {
    ...details,
    ...Object.fromEntries(unanswered.map((field) => [detailKeyOf(field), field.valuesAllowed?.[0]?.key])),
  };
}

/** Without what was typed into fields that have gone since. */
export const askedDetails = (groups: RequirementGroups | undefined, details: Details): Details =>
  Object.fromEntries(fieldsOf(groups).map((field) => [detailKeyOf(field), details[detailKeyOf(field)]]));
