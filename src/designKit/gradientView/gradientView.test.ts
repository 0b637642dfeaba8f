/*
 * Checks the arrow's placement and the readers that turn content into gradient and direction
 * names.
 */
import { createArrowPositionStyles } from './createArrowPositionStyles';
import { convertStringToDirection } from './gradientDirections';
import { convertStringToGradient } from './gradientNames';

// The lift follows the arrow's size: 20 gives -10 and 24 gives -12.
it.each([
  ['28%', 20, { top: -10, left: '28%' }],
  ['right', 20, { top: -10, right: 16 }],
  [30, 24, { top: -12, left: 30 }],
  ['center', 20, { top: -10, left: '50%', marginLeft: -10 }],
] as const)('places the arrow at %s', (position, size, style) => {
  expect(createArrowPositionStyles(position, size)).toEqual(style);
});

// "constructor" would be found on any plain object, so it shows that names are matched against the
// list. The readers take one argument, which lets map call them directly.
it('reads gradients and directions from content, whatever it names', () => {
  expect(['S5PurpleBlue', 'constructor', '#0F1C24', null].map(convertStringToGradient)).toEqual([
    'S5PurpleBlue',
    'S1BlueBlue',
    'S1BlueBlue',
    'S1BlueBlue',
  ]);
  expect(['sides', 'diagonal', undefined].map(convertStringToDirection)).toEqual(['sides', undefined, undefined]);
});
