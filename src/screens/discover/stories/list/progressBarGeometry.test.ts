/*
 * Checks the proportions of the progress bars on a normal and a small screen, by working back from
 * scale and translation to where each pill starts.
 */
import { createScreenDimensions } from '#/designKit/theme/screenDimensions';
import { getProgressBarGeometry } from './progressBarGeometry';

// Screen width in points, then the full bar, a pill and a gap in percent.
test.each([
  [390, 63, 11, 3],
  [320, 66, 11, 3],
])('on a screen of %p points the pills follow the full bar', (screenWidth, share, pill, gap) => {
  const { width, pendingScale, pending1ContainerTranslationX, pending2ContainerTranslationX } = getProgressBarGeometry(
    createScreenDimensions(screenWidth, 844, 3),
  );
  // Taken from the result itself, so the test covers proportions and not the available width.
  const percent = width / share;
  // Left edge of a pill shrunk about its centre. With a share of 63 the pills start at 66 and 80.
  const startOf = (translation: number) => (width / 2 + translation - (width * pendingScale) / 2) / percent;

  expect(width * pendingScale).toBeCloseTo(pill * percent);
  expect(startOf(pending1ContainerTranslationX)).toBeCloseTo(share + gap);
  expect(startOf(pending2ContainerTranslationX)).toBeCloseTo(share + gap + pill + gap);
});
