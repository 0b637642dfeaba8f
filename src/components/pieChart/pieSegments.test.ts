import { findSegment, type PieSegment } from './pieSegments';

const segments: PieSegment[] = [
  { category: 'first quarter', amount: 25, color: '' },
  { category: 'empty', amount: 0, color: '' },
  { category: 'half', amount: 50, color: '' },
  { category: 'last quarter', amount: 25, color: '' },
];

test.each([
  ['just right of the top', 101, 5, 'first quarter'],
  ['just left of the top', 99, 5, 'last quarter'],
  ['right, just above the middle', 195, 99, 'first quarter'],
  ['right, just below the middle', 195, 101, 'half'],
  ['bottom left', 40, 160, 'half'],
  ['the hole', 100, 130, undefined],
  ['a corner', 5, 5, undefined],
])('a press on the ring: %s', (_, x, y, category) => {
  expect(findSegment(segments, { size: 200, strokeWidth: 40 }, { x, y })?.category).toBe(category);
});
