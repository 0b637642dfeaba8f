/*
 * Checks which page counts as shown on a 390 wide screen, at rest and between pages.
 */
import { getPageAt } from './usePagination';

it.each([
  ['one screen', 0, 390, 0],
  ['the start', 0, 975, 0],
  ['a page edge', 390, 975, 1],
  ['the end', 585, 975, 2],
  ['between two pages', 200, 975, undefined],
])('knows the page at %s', (_, offset, contentWidth, page) => {
  expect(getPageAt(offset, 390, contentWidth)).toBe(page);
});
