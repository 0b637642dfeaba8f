import { getInterpolationConfig, getVisibility } from './layerVisibility';

const ONE = [{ start: 0, end: 20 }];
const APART = [
  { start: 0, end: 40 },
  { start: 50, end: 80 },
];
const OVERLAPPING = [
  { start: 0, end: 50 },
  { start: 40, end: 80 },
];

test.each([
  { name: 'at rest', triggers: ONE, scrollY: 0, layers: [1, 0] },
  { name: 'pulled down', triggers: ONE, scrollY: -30, layers: [1, 0] },
  { name: 'half way', triggers: ONE, scrollY: 10, layers: [0.5, 0.5] },
  { name: 'far past the trigger', triggers: ONE, scrollY: 500, layers: [0, 1] },
  { name: 'a single layer fades out', triggers: ONE, scrollY: 20, layers: [0] },
  { name: 'before a trigger is measured', triggers: [], scrollY: 500, layers: [1, 0] },
  { name: 'between two triggers', triggers: APART, scrollY: 45, layers: [0, 1, 0] },
  { name: 'across the second trigger', triggers: APART, scrollY: 65, layers: [0, 0.5, 0.5] },
  { name: 'overlapping triggers hide the middle layer', triggers: OVERLAPPING, scrollY: 50, layers: [0, 0, 0.25] },
  { name: 'a layer too many stays hidden', triggers: APART, scrollY: 100, layers: [0, 0, 1, 0] },
  { name: 'a trigger too many is ignored', triggers: APART, scrollY: 100, layers: [0, 1] },
])('$name', ({ triggers, scrollY, layers }) => {
  expect(
    layers.map((_, index) => getVisibility(index, getInterpolationConfig(index, triggers, layers), scrollY)),
  ).toEqual(layers);
});
