import * as capture from 'expo-screen-capture';
import { setScreenCaptureBlocked } from './host';

let mockIsAndroid = false;
jest.mock('expo-screen-capture');
jest.mock('#/platform/device/operatingSystem', () => ({
  get IS_ANDROID() {
    return mockIsAndroid;
  },
}));

test.each([
  { isAndroid: true, blocks: 2, covers: 0 },
  { isAndroid: false, blocks: 1, covers: 1 },
])('blocking twice and lifting it: %j', async ({ isAndroid, blocks, covers }) => {
  jest.clearAllMocks();
  mockIsAndroid = isAndroid;

  for (const isBlocked of [true, true, false]) await setScreenCaptureBlocked(isBlocked);

  const keys = jest.mocked(capture.preventScreenCaptureAsync).mock.calls.flat();
  expect(new Set(keys).size).toBe(blocks);
  expect(jest.mocked(capture.allowScreenCaptureAsync).mock.calls.flat()).toEqual(keys);
  expect(capture.enableAppSwitcherProtectionAsync).toHaveBeenCalledTimes(covers);
});
