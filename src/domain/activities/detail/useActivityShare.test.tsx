/*
 * Checks sharing on arrival across three views that replace one another under one shared
 * `isShareDue` ref. Only the view that is complete and stays long enough may share, and it does so
 * once.
 */
import { sharePicture } from '#/core/device/sharePicture';
import { passTime } from '#testing/passTime';
import { renderWithApp } from '#testing/renderWithApp';
import { OpenShareContext, useActivityShare } from './useActivityShare';

// It has to return a promise, because the hook chains `.catch` onto the result.
jest.mock('#/core/device/sharePicture', () => ({ sharePicture: jest.fn(async () => undefined) }));

function View({ isComplete }: { isComplete: boolean }) {
  useActivityShare({ current: null }, isComplete);
  return null;
}

test('a detail that is opened to be shared is shared once it is complete, also when another view takes its place', async () => {
  jest.useFakeTimers();
  // Created outside the views, so it outlives each of them.
  const isShareDue = { current: true };
  const show = (key: string, isComplete = true) => (
    <OpenShareContext value={isShareDue}>
      <View key={key} isComplete={isComplete} />
    </OpenShareContext>
  );
  const { rerender } = await renderWithApp(show('early'));
  // The new key unmounts the first view before its delay has passed, which clears its timer.
  await rerender(show('soon', false));
  await passTime(1000);
  expect(sharePicture).not.toHaveBeenCalled();
  await rerender(show('soon'));
  await passTime(1000);
  expect(sharePicture).toHaveBeenCalledTimes(1);
  // A complete view again, but the ref is now false, so no timer starts.
  await rerender(show('late'));
  await passTime(1000);
  expect(sharePicture).toHaveBeenCalledTimes(1);
});
