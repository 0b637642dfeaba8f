import { Decimal } from 'decimal.js';
import { GraphQLScalarType } from 'graphql';
import { invalidInput } from './BankError.ts';

const MAX_DIGITS = 15;

/** Beyond what any customer has, owes or orders, in any currency. */
const MAX_AMOUNT = 10_000_000_000;
const FIRST_YEAR = 1900;
const LAST_YEAR = 2099;

function parseDecimal(value: unknown): Decimal {
  const isNumeric =
    (typeof value === 'number' && Number.isFinite(value)) ||
    (typeof value === 'string' && /^-?\d+(\.\d+)?$/.test(value));
  if (isNumeric && new Decimal(value).abs().gt(MAX_AMOUNT)) throw invalidInput(`Expected at most ${MAX_AMOUNT}.`);
  if (isNumeric && new Decimal(value).precision(true) <= MAX_DIGITS) return new Decimal(value);
  throw invalidInput(`Expected a number of at most ${MAX_DIGITS} digits.`);
}

function parseDateTime(value: unknown): string {
  const date = typeof value === 'string' && value.includes('T') ? new Date(value) : value;
  if (date instanceof Date && !Number.isNaN(date.getTime())) return date.toISOString();
  throw invalidInput('Expected an instant in ISO 8601.');
}

function parseDay(value: unknown): string {
  if (typeof value === 'string' && new Date(value).toJSON()?.slice(0, 10) === value) return value;
  throw invalidInput('Expected a day as YYYY-MM-DD.');
}

/** For what comes in. A day that no customer means has been mistyped. */
const withinBounds = (parse: (value: unknown) => string) => (value: unknown) => {
  const date = parse(value);
  const year = Number(date.slice(0, 4));
  if (year >= FIRST_YEAR && year <= LAST_YEAR) return date;
  throw invalidInput(`Expected a year from ${FIRST_YEAR} to ${LAST_YEAR}.`);
};

/** Resolvers receive a `Decimal` and may answer with one or with its text; dates stay texts. */
export const scalars = {
  Decimal: new GraphQLScalarType({
    name: 'Decimal',
    parseValue: parseDecimal,
    serialize: (value) => new Decimal(String(value)).toSignificantDigits(MAX_DIGITS).toNumber(),
  }),
  DateTime: new GraphQLScalarType({
    name: 'DateTime',
    parseValue: withinBounds(parseDateTime),
    serialize: parseDateTime,
  }),
  Date: new GraphQLScalarType({ name: 'Date', parseValue: withinBounds(parseDay), serialize: parseDay }),
};
