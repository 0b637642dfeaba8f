/*
 * Runs the animated ring on fake time, with the drawing and the navigation replaced by mocks that
 * hand their inputs to the test. One mock keeps the latest progress, the other the focus listener,
 * and each reading first moves the clock. The steps build on each other: the restart at the end
 * begins from the 0.8 reached before it.
 */
import { act } from '@testing-library/react-native';
import { renderWithApp } from '#testing/renderWithApp';
import { AnimatedCustomProgressCircle } from './AnimatedCustomProgressCircle';
import type { CustomProgressCircleProps } from './CustomProgressCircle';

/**
 * Jest lifts the mock factories above the imports and lets them use outside variables only if the
 * names begin with "mock".
 */
let mockProgress: CustomProgressCircleProps['progress'] = 0;
let mockFocus: (() => void) | undefined;

jest.mock('./CustomProgressCircle', () => ({
  CustomProgressCircle: ({ progress }: CustomProgressCircleProps) => {
    mockProgress = progress;
    return null;
  },
}));
jest.mock('#/components/hooks/useConditionalNavigation', () => ({
  useConditionalNavigation: () => ({
    addListener: (_: string, listener: () => void) => {
      mockFocus = listener;
    },
  }),
}));

async function progressAfter(milliseconds: number) {
  await act(() => jest.advanceTimersByTime(milliseconds));
  return typeof mockProgress === 'number' ? mockProgress : mockProgress.get();
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

it('fills, follows a new target, and starts again when its screen comes back', async () => {
  const ring = (maxProgress: number) => (
    <AnimatedCustomProgressCircle
      maxProgress={maxProgress}
      size={40}
      strokeWidth={4}
      progressColor="green"
      backgroundColor="grey"
    />
  );
  const { rerender } = await renderWithApp(ring(0.5));
  expect(await progressAfter(1600)).toBe(0.5);

  await rerender(ring(0.8));
  expect(await progressAfter(1600)).toBe(0.8);

  mockFocus?.();
  // After 100 of 1500 ms the ring has barely left 0, so a value near 0.8 would mean that it never
  // restarted.
  expect(await progressAfter(100)).toBeLessThan(0.2);
  expect(await progressAfter(1500)).toBe(0.8);
});
