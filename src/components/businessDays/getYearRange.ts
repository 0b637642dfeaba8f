/*
 * Reads the first and last year from the table's days: '2028-04-04' parses to 2028. For an empty
 * table `endYear` is 0.
 */
import { Holidays } from './Holidays';

export function getYearRange(): { startYear: number; endYear: number } {
  const years = Object.keys(Holidays).map((day) => Number.parseInt(day, 10));
  return { startYear: Math.min(...years), endYear: Math.max(0, ...years) };
}
