/*
 * Checks that the hub counts as complete even if an answer stays out, and that a part's lateness
 * is settled once, at the moment the hub is complete.
 */
import { renderHook, waitFor } from '@testing-library/react-native';
import { bindAs } from '#testing/bindAs';
import { withLocalBank } from '#testing/localBank';
import { renderHookWithApp } from '#testing/renderWithApp';
import { useIsHubComplete, useIsLate } from './useIsHubComplete';

const bank = withLocalBank();

test('an answer that does not come keeps nobody from paying', async () => {
  const store = await bindAs(bank, 'ada');
  // Passing false keeps the FPS answer unknown throughout, so the result can turn true only
  // because the brief wait runs out.
  const { result } = await renderHookWithApp(() => useIsHubComplete(false), { store });
  expect(result.current).toBe(false);
  await waitFor(() => expect(result.current).toBe(true));
});

type Answers = { isKnown: boolean; isComplete: boolean };

// Each row gives the first render, the second and the expected lateness. In the third, the answer
// is missing at completion and stays late after it arrives; in the fourth, it was there in time
// and losing it later changes nothing.
test.each<[Answers, Answers, boolean]>([
  [{ isKnown: true, isComplete: false }, { isKnown: true, isComplete: true }, false],
  [{ isKnown: false, isComplete: false }, { isKnown: true, isComplete: true }, false],
  [{ isKnown: false, isComplete: true }, { isKnown: true, isComplete: true }, true],
  [{ isKnown: true, isComplete: true }, { isKnown: false, isComplete: true }, false],
])('an answer that misses the other parts stays late: %j, then %j', async (first, then, isLate) => {
  const { result, rerender } = await renderHook(({ isKnown, isComplete }: Answers) => useIsLate(isKnown, isComplete), {
    initialProps: first,
  });
  await rerender(then);
  expect(result.current).toBe(isLate);
});
