/*
 * Tests the spacing props and the screen scaling with plain values, without rendering anything.
 */
import { getSpacingStyle } from './getSpacingStyle';
import { createScreenDimensions } from './screenDimensions';

test('spacing props become style: zero sets a value, an absent prop and other props add nothing', () => {
  const props = { mx: 'L', mt: 'ZERO', pb: 0, paddingTop: 3, mb: undefined, width: 10 } as const;
  // The strict comparison would also fail on a key `mb` that is present but `undefined`.
  expect(getSpacingStyle(props)).toStrictEqual({ marginHorizontal: 24, marginTop: 0, paddingBottom: 0, paddingTop: 3 });
});

// The third row, traced: 412 / 375 is about 1.099, so 100 becomes 110; 732 / 812 is about 0.901,
// which gives 90; and density 2.625 rounds to 3. The last row exceeds the design on both axes and
// stops at 115. Widths 412 and 1024 have no entry in the values below and so take the fallback
// 'large'.
test.each([
  { width: 375, height: 812, scale: 3, across: 100, down: 100, classes: ['medium', 'large', '3x'] },
  { width: 320, height: 568, scale: 2, across: 85, down: 85, classes: ['small', 'small', '2x'] },
  { width: 412, height: 732, scale: 2.625, across: 110, down: 90, classes: ['large', 'medium', '3x'] },
  { width: 1024, height: 1366, scale: 1, across: 115, down: 115, classes: ['large', 'large', 'other'] },
])('a screen of $width by $height', ({ width, height, scale, across, down, classes }) => {
  const screen = createScreenDimensions(width, height, scale);

  expect([screen.getResponsiveValue(100), screen.getResponsiveValue(100, 'height')]).toEqual([across, down]);
  expect(screen.getResponsiveFontValue(10)).toBeGreaterThanOrEqual(10);
  expect([
    screen.selectOnScreenSize('large', { MEDIUM: 'medium', SMALL: 'small' }),
    screen.selectOnScreenHeightSize({ LARGE: 'large', MEDIUM: 'medium', SMALL: 'small' }),
    screen.select('other', { '2x': '2x', '3x': '3x' }),
  ]).toEqual(classes);
});

// A width of 320 is SMALL. The second check would break if the fallback were chosen with `||`
// instead of `??`.
test('a size class without an entry takes the default, but an entry of 0 counts', () => {
  const { selectOnScreenSize } = createScreenDimensions(320, 568, 2);
  expect(selectOnScreenSize(8, { MEDIUM: 4 })).toBe(8);
  expect(selectOnScreenSize(8, { SMALL: 0 })).toBe(0);
});
