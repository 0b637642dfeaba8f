/*
 * Checks `AutoHeightImage` against size requests that are answered out of order or fail.
 */
import { act, screen } from '@testing-library/react-native';
import { Image, View } from 'react-native';
import { renderWithApp } from '#testing/renderWithApp';
import { AutoHeightImage } from './AutoHeightImage';

it('takes the height of the current picture, and the fallback when there is none', async () => {
  // Keeps the callbacks of each request under its address, so that the test decides which one is
  // answered, and when.
  const requests = new Map<
    string,
    { succeed?: (width: number, height: number) => void; fail?: (error: Error) => void }
  >();
  jest.spyOn(Image, 'getSize').mockImplementation((uri, succeed, fail) => {
    requests.set(uri, { succeed, fail });
  });
  const picture = (uri: string) => (
    <AutoHeightImage source={{ uri }} width={57} accessibilityLabel="Offer" fallback={<View testID="fallback" />} />
  );

  const { rerender } = await renderWithApp(picture('old'));
  await rerender(picture('new'));
  await act(() => requests.get('new')?.succeed?.(100, 200));
  await act(() => requests.get('old')?.succeed?.(100, 100));
  // The new picture is 100 by 200, a ratio of 0.5, so a width of 57 gives 57 / 0.5 = 114. Had the
  // late answer for the old square picture counted, the height would be 57.
  expect(screen.getByLabelText('Offer')).toHaveStyle({ width: 57, height: 114 });

  await rerender(picture('gone'));
  await act(() => requests.get('gone')?.fail?.(new Error('Not found')));
  expect(screen.getByTestId('fallback')).toBeOnTheScreen();
});
