/*
 * Checks the translations that are added for each origin, with a shape of 100 by 40.
 */
import { reanimateWithOrigin, type TransformOrigin } from './reanimateWithOrigin';

// Only the targets matter here, not the way there.
jest.mock('react-native-reanimated', () => ({
  ...jest.requireActual('react-native-reanimated'),
  // Returns the target at once, so the steps hold plain numbers that can be compared.
  withTiming: (target: number) => target,
}));

// Left starts at -50, half the width, reaches 50 at 0.5 and ends at 0. Beyond the range the lines
// run on: 1.5 gives -50 and -0.5 gives -150.
test.each<[TransformOrigin, number, object[]]>([
  ['Center', 0.3, []],
  ['Left', 0, [{ translateX: -50 }]],
  ['Bottom', 0.5, [{ translateY: -20 }]],
  ['TopRight', 0, [{ translateX: 50 }, { translateY: -20 }]],
  ['TopRight', 0.5, [{ translateX: -50 }, { translateY: 20 }]],
  ['TopRight', 1, [{ translateX: 0 }, { translateY: 0 }]],
  ['Left', 1.5, [{ translateX: -50 }]],
  ['Left', -0.5, [{ translateX: -150 }]],
])('around %s at %p', (origin, animValue, translations) => {
  // Frozen, so adding steps to the caller's own array would throw.
  const transformProps = Object.freeze([{ scale: 2 }]);
  const steps = reanimateWithOrigin({
    transformProps,
    shapeWidth: 100,
    shapeHeight: 40,
    origin,
    animValue,
    duration: 100,
  });
  expect(steps).toEqual([{ scale: 2 }, ...translations]);
});
