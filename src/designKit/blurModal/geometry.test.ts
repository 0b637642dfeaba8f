/*
 * Checks the dome's geometry on both sides of the point where the content grows taller than the
 * circle's radius.
 */
import { calculateModalTransformParameters, getCircleFinalDiameter } from './geometry';

// With a rise of 48 on a screen 360 wide, the diameter is 48 + 360² / (4 * 48) = 723, so the
// radius of 361.5 lies between the two heights.
test.each([
  { contentHeight: 300, finalTranslateY: 61.5, initialTranslateY: 0, initialModalScale: 0 },
  { contentHeight: 400, finalTranslateY: -38.5, initialTranslateY: 90.375, initialModalScale: 723 / 800 / 4 },
])('the dome meets the top of content $contentHeight high', ({ contentHeight, ...expected }) => {
  const diameter = getCircleFinalDiameter(360, (size) => size);
  expect(calculateModalTransformParameters(contentHeight, diameter, 800)).toEqual({
    ...expected,
    finalModalScale: 723 / 800,
  });
});
