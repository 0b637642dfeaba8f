/*
 * Pins the smallest texts that count as a table: one column needs a body row, two columns do not.
 */
import { isValidMarkdownTable } from './isValidMarkdownTable';

test.each([
  ['| a | b |\n|---|---|', true],
  ['Before\n| a | b |\n| :-- | --- |\nAfter', true],
  ['| a | b |', false],
  ['| a |\n|---|', false],
  ['| a |\n|---|\n| 1 |', true],
  ['| a | b |\r\n|---|---|\r\n', false],
])('%j holds a table: %s', (text, isTable) => {
  expect(isValidMarkdownTable(text)).toBe(isTable);
});
