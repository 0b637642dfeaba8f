/*
 * Pins the raw fractions, which may pass 1 or fall below 0, for shares that include zero and
 * negative values.
 */
import { getSegments } from './getSegments';

it.each([
  [[1, 3], 0.5, [2, 1 / 3]],
  [[1, 0, 1], 0.25, [0.5, 0, -0.5]],
  [[1, 0, 1], 0.75, [1.5, 1, 0.5]],
  [[-2, 4], 0.5, [1, 0.5]],
  [[0, 0], 0.5, [0, 0]],
])('fills the segments %j at %d', (values, progress, fractions) => {
  expect(
    getSegments(
      values.map((value) => ({ value })),
      progress,
    ).map(({ fraction }) => fraction),
  ).toEqual(fractions);
});
