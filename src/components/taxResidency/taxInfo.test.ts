/*
 * Covers parsing and updating together: an entry for a listed country keeps its position, a new
 * country goes last.
 */
import { parseTaxInfo, updateTaxInfosArray } from './taxInfo';

test('a tax residency replaces that of its country in place, trimmed, or goes to the end', () => {
  const list = parseTaxInfo([{ country: 'GB', taxId: '' }, { country: 'HK' }]);
  const entry = { country: 'GB', taxId: ' 123 ', reason: null, providedByCustomer: true };

  expect(updateTaxInfosArray(list, entry)).toEqual([{ ...entry, taxId: '123' }, list[1]]);
  expect(updateTaxInfosArray(list, { ...entry, country: 'JP' }).map(({ country }) => country)).toEqual([
    'GB',
    'HK',
    'JP',
  ]);
  // The empty string became null on parsing, and the updates above left the original list
  // untouched.
  expect(list[0]?.taxId).toBeNull();
});
