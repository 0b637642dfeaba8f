import { getHighlightedArea, placeBubble } from './placeBubble';

const phone = { width: 390, height: 844 };
const square = (x: number, y: number) => ({ x, y, width: 40, height: 40 });

it.each([
  [
    'below a button in the top corner, within the screen',
    square(330, 50),
    {},
    { left: 110, top: 103, arrow: { left: 233.5, top: -6.5 } },
  ],
  [
    'above a button at the bottom, whatever is preferred',
    square(175, 780),
    { prefersBelow: true },
    { left: 65, top: 567, arrow: { left: 123.5, top: 193.5 } },
  ],
  [
    'below where that is preferred and fits',
    square(175, 500),
    { prefersBelow: true },
    { left: 65, top: 553, arrow: { left: 123.5, top: -6.5 } },
  ],
  ['at the foot when the area leaves no room', { x: 0, y: 100, width: 390, height: 640 }, {}, { left: 65, top: 624 }],
  [
    'at the top when more of the area is free there',
    { x: 0, y: 190, width: 390, height: 640 },
    {},
    { left: 65, top: 20 },
  ],
])('sets the bubble %s', (_, area, options, placement) => {
  expect(placeBubble(area, phone, 200, options)).toEqual(placement);
});

it('lights up nothing for a view that is scrolled away or hidden', () => {
  expect(getHighlightedArea(square(20, 900), phone)).toBeNull();
  expect(getHighlightedArea({ x: 5, y: 5, width: 0, height: 0 }, phone)).toBeNull();
});
