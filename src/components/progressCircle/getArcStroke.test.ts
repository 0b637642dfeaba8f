/*
 * Checks the dash at circumference 200 and stroke 4: a quarter is 50 - 4 = 46 long, so its offset
 * is 154.
 */
import { getArcStroke } from './getArcStroke';

it.each([
  [0, 0, 200],
  [Number.NaN, 0, 200],
  [-1, 0, 200],
  [0.25, 1, 154],
  [0.99, 1, 6],
  [1, 1, 0],
  [Number.POSITIVE_INFINITY, 1, 0],
])('draws a progress of %d', (progress, strokeOpacity, strokeDashoffset) => {
  expect(getArcStroke(progress, 200, 4)).toEqual({ strokeOpacity, strokeDashoffset });
});
