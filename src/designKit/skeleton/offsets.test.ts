/*
 * Checks halfway values, the limits at both ends, and the error for lists of unequal length.
 */
import { interpolateOffsets, offsetValueBound } from './offsets';

it('moves offsets between two lists and keeps them on the canvas', () => {
  expect(interpolateOffsets([0, 0.5], [1, 1], 0.5)).toEqual([0.5, 0.75]);
  expect([-0.2, 0.4, 1.7].map(offsetValueBound)).toEqual([0, 0.4, 1]);
  expect(() => interpolateOffsets([0, 1], [0, 1, 2], 0)).toThrow('not identical');
});
