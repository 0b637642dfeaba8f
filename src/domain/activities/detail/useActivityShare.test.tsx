import { sharePicture } from '#/core/device/sharePicture';
import { passTime } from '#testing/passTime';
import { renderWithApp } from '#testing/renderWithApp';
import { OpenShareContext, useActivityShare } from './useActivityShare';

jest.mock('#/core/device/sharePicture', () => ({ sharePicture: jest.fn(async () => undefined) }));

function View() {
  useActivityShare({ current: null });
  return null;
}

test('a detail that is opened to be shared is shared once, also when another view takes its place', async () => {
  jest.useFakeTimers();
  const isShareDue = { current: true };
  const show = (key: string) => (
    <OpenShareContext value={isShareDue}>
      <View key={key} />
    </OpenShareContext>
  );
  const { rerender } = await renderWithApp(show('early'));
  await rerender(show('soon'));
  await passTime(1000);
  expect(sharePicture).toHaveBeenCalledTimes(1);
  await rerender(show('late'));
  await passTime(1000);
  expect(sharePicture).toHaveBeenCalledTimes(1);
});
