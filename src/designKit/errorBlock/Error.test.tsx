/*
 * Presses the retry button through the full-screen block, then renders the plain block online and
 * offline. The network hook is mocked, so each case decides the connection itself.
 */
import { act, screen, userEvent } from '@testing-library/react-native';
import { useIsOnline } from '#/platform/network/useIsOnline';
import { renderWithApp } from '#testing/renderWithApp';
import { Error as ErrorBlock } from './Error';
import { FullscreenError } from './FullscreenError';

jest.mock('#/platform/network/useIsOnline');
// The automatic mock returns undefined, which the block would take for offline.
beforeEach(() => jest.mocked(useIsOnline).mockReturnValue(true));

test('a retry runs once at a time, without arguments, and can follow one that failed', async () => {
  let fail = () => {};
  const refetch = jest.fn(
    () =>
      new Promise((_resolve, reject) => {
        // Kept outside the promise so that the test chooses when the retry fails; until then it
        // stays pending and the second press meets a running retry.
        fail = () => reject(new Error('Still down'));
      }),
  );
  await renderWithApp(<FullscreenError refetch={refetch} />);
  const retry = () => userEvent.press(screen.getByRole('button', { name: 'Try again' }));

  await retry();
  await retry();
  // One call with an empty argument list: the press event was not passed on.
  expect(refetch.mock.calls).toEqual([[]]);

  await act(async () => fail());
  await retry();
  expect(refetch).toHaveBeenCalledTimes(2);
});

test.each([
  [true, 'No statements'],
  [false, 'You’re offline'],
])('online %p: the title is "%s"', async (isOnline, title) => {
  jest.mocked(useIsOnline).mockReturnValue(isOnline);
  await renderWithApp(<ErrorBlock titleWhenOnline="No statements" hideDescription testID="block" />);
  expect(screen.getByTestId('block')).toHaveTextContent(title);
  expect(screen.queryByRole('button')).toBeNull();
});
