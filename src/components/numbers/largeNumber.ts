import { Decimal } from 'decimal.js';
import { SupportedLanguages } from '#/core/texts/languages';
import { formatDecimal } from './decimalText';

const MILLION = 1_000_000;
const CHINESE_UNITS = [
  [100_000_000, '億'],
  [10_000, '萬'],
] as const;

const divide = (value: number, size: number) => formatDecimal(Decimal.div(value, size).toDecimalPlaces(2));

/** The millions, whose word the English text adds. Chinese counts by other units, which come with the figure. */
export function formatMillions(locale: SupportedLanguages, value: number): string {
  if (locale !== SupportedLanguages.ZhHant) return divide(value, MILLION);
  const [size, unit] = CHINESE_UNITS.find(([least]) => value >= least) ?? [1, ''];
  return `${divide(value, size)} ${unit}`.trim();
}
