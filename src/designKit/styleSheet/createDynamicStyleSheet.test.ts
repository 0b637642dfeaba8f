/*
 * Checks the caching of createDynamicStyleSheet by counting how often the definition runs while
 * hooks render and the window changes.
 */
import { act, renderHook } from '@testing-library/react-native';
import { Dimensions } from 'react-native';
import { createDynamicStyleSheet } from './createDynamicStyleSheet';

/**
 * Only the width varies between calls. Wrapped in act so that mounted hooks render with the new
 * dimensions before the test goes on.
 */
const resizeTo = (width: number) =>
  act(() => Dimensions.set({ window: { width, height: 800, scale: 3, fontScale: 1 } }));

test('a sheet is built once for all its users, and again when the screen changes', async () => {
  await resizeTo(390);
  const define = jest.fn(({ width }: { width: number }) => ({ half: { width: width / 2 } }));
  const useStyles = createDynamicStyleSheet(define);

  const first = await renderHook(useStyles);
  const second = await renderHook(useStyles);
  await first.rerender(undefined);
  expect(second.result.current).toBe(first.result.current);
  expect(define).toHaveBeenCalledTimes(1);

  // Half of 320 is 160. Both mounted hooks share this one further build.
  await resizeTo(320);
  expect(first.result.current.half).toEqual({ width: 160 });
  expect(define).toHaveBeenCalledTimes(2);
});
