import { Decimal } from 'decimal.js';
import { GraphQLScalarType } from 'graphql';
import { invalidInput } from './BankError.ts';

const MAX_DIGITS = 15;

function parseDecimal(value: unknown): Decimal {
  const isNumeric =
    (typeof value === 'number' && Number.isFinite(value)) ||
    (typeof value === 'string' && /^-?\d+(\.\d+)?$/.test(value));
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

/** Resolvers receive a `Decimal` and may answer with one or with its text; dates stay texts. */
export const scalars = {
  Decimal: new GraphQLScalarType({
    name: 'Decimal',
    parseValue: parseDecimal,
    serialize: (value) => new Decimal(String(value)).toSignificantDigits(MAX_DIGITS).toNumber(),
  }),
  DateTime: new GraphQLScalarType({
    name: 'DateTime',
    parseValue: parseDateTime,
    serialize: parseDateTime,
  }),
  Date: new GraphQLScalarType({ name: 'Date', parseValue: parseDay, serialize: parseDay }),
};
