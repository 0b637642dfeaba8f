/*
 * Checks that fills in either quote style are recoloured, escaped quotes included, while
 * `fill-rule` and `fill-opacity` stay.
 */
import { tintSvgFillAttributes } from './tintSvgFillAttributes';

test.each([
  [`<g fill='red'><path fill="a\\"b"/></g>`, '<g fill="#00756B"><path fill="#00756B"/></g>'],
  ['<path fill-rule="evenodd" fill-opacity=".5"/>', '<path fill-rule="evenodd" fill-opacity=".5"/>'],
])('tints %s', (markup, expected) => {
  expect(tintSvgFillAttributes(markup, '#00756B')).toBe(expected);
});
