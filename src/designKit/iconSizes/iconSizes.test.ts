import { getCircularIconSizes, getStackedIconsLayout } from './iconSizes';

// For five SM icons the count is capped at 2, so the width is the XSM diameter 32 plus one step of
// 8, which is 40.
it.each([
  ['SM', 1, { iconClass: 'SM', width: 40, height: 40 }],
  ['SM', 5, { iconClass: 'XSM', width: 40, height: 32 }],
  ['LG', 2, { iconClass: 'LG', width: 96, height: 80 }],
] as const)('stacks in class %s %d icons', (sizeClass, count, layout) => {
  expect(getStackedIconsLayout(sizeClass, count)).toMatchObject(layout);
});

// Every object inherits `toString`, so only an own-key check sends it to the fallback.
it.each(['huge', 'toString'])('takes the medium size for the unknown class %s', (name) => {
  expect(getCircularIconSizes(name)).toEqual({ circleSize: 56, iconSize: 34 });
});
