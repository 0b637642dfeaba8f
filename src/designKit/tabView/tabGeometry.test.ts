/*
 * Checks the indicator's place between, under and beyond tabs. Half way, x is 0 + 160 × 0.5 = 80
 * and the width 100 - 40 × 0.5 = 80.
 */
import { interpolateGeometry } from './tabGeometry';

const first = { x: 0, width: 100 };
const second = { x: 160, width: 60 };

it.each([
  ['half way between two tabs', [first, second], 0.5, { x: 80, width: 80 }],
  ['under the only tab', [second], 0, second],
  ['under the last tab when its own was removed', [first, second], 3, second],
  ['nowhere without tabs', [], -1, { x: 0, width: 0 }],
])('puts the indicator %s', (_, tabs, position, geometry) => {
  expect(interpolateGeometry(tabs, position)).toEqual(geometry);
});
