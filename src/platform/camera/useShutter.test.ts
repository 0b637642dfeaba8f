import { act, renderHook } from '@testing-library/react-native';
import { passTime } from '#testing/passTime';
import { useShutter } from './useShutter';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('a camera that calls itself ready too early takes its picture all the same, and only one', async () => {
  const notReady = new Error('The camera has no picture yet.');
  const takePictureAsync = jest
    .fn()
    .mockRejectedValueOnce(notReady)
    .mockResolvedValueOnce(undefined)
    .mockResolvedValue({ base64: 'face' });
  const camera = { current: { takePictureAsync } } as never;
  const onPicture = jest.fn();
  const onFailure = jest.fn();
  const { result } = await renderHook(() => useShutter(camera, onPicture, onFailure));

  await act(() => result.current.pressShutter());
  await act(() => result.current.pressShutter());
  await passTime(2000);
  expect(onPicture.mock.calls).toEqual([['face']]);
  expect(onFailure).not.toHaveBeenCalled();
  expect(result.current.isTaking).toBe(false);
});
