/*
 * Tests the refresh after an unlock by playing lock events to the hook by hand. showHome replaces
 * the native library and the Apollo refetch with mocks, renders the hook and returns the means to
 * send events and to move the focus. The platform and the focus are variables shared by the whole
 * module, which the mocks read at each access.
 */
import { apolloClient } from '#/core/graphql/apolloClient';
import { KorvelSharedLibrary } from '#/platform/sharedLibrary/KorvelSharedLibrary';
import { renderHookWithApp } from '#testing/renderWithApp';
import { useRefetchOnAndroidDeviceUnlocked } from './useRefetchOnAndroidDeviceUnlocked';

let mockIsAndroid = true;
// Jest lifts this call above the imports and lets its factory use outer variables only if their
// names begin with mock. The getter lets each test choose the platform after the module has
// loaded.
jest.mock('#/platform/device/operatingSystem', () =>
  Object.defineProperty({ ...jest.requireActual('#/platform/device/operatingSystem') }, 'IS_ANDROID', {
    get: () => mockIsAndroid,
  }),
);

let mockIsFocused = true;
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => mockIsFocused,
}));

async function showHome({ isAndroid = true, lockCheck = async () => false } = {}) {
  mockIsAndroid = isAndroid;
  // The refetch fails on purpose, so the hook has to cope with the rejection. Spying again on the
  // same method gives back the same mock, hence the clearing before a second home counts its
  // calls.
  const refetch = jest.spyOn(apolloClient, 'reFetchObservableQueries').mockRejectedValue(new Error('Offline'));
  refetch.mockClear();
  let tell: ((isLocked: boolean) => void) | undefined;
  jest.spyOn(KorvelSharedLibrary, 'checkDeviceLocked').mockImplementation(lockCheck);
  jest.spyOn(KorvelSharedLibrary, 'onDeviceLocked').mockImplementation((listener) => {
    tell = listener;
    // After the release, events reach nobody, as with a real subscription.
    return () => {
      tell = undefined;
    };
  });
  const { unmount, rerender } = await renderHookWithApp(useRefetchOnAndroidDeviceUnlocked);
  return {
    refetch,
    unmount,
    async setIsFocused(isFocused: boolean) {
      mockIsFocused = isFocused;
      // The mocked focus is a plain variable, so the hook sees the change only when it renders
      // again.
      await rerender(undefined);
    },
    tell(...states: boolean[]) {
      for (const isLocked of states) tell?.(isLocked);
    },
  };
}

const [LOCKED, UNLOCKED] = [true, false];

test('six unlocks refresh the home screen, the seventh does not, and a home shown anew counts afresh', async () => {
  const first = await showHome();
  // Each round sends four events but holds one change from locked to unlocked. Seven rounds make
  // seven unlocks, of which six refetch.
  for (let round = 1; round <= 7; round += 1) first.tell(LOCKED, LOCKED, UNLOCKED, UNLOCKED);
  expect(first.refetch).toHaveBeenCalledTimes(6);
  await first.unmount();

  const second = await showHome();
  second.tell(LOCKED, UNLOCKED);
  expect(second.refetch).toHaveBeenCalledTimes(1);
});

test('an unlock counts only once the phone is known to have been locked', async () => {
  const check = Promise.withResolvers<boolean>();
  const { refetch, tell } = await showHome({ lockCheck: () => check.promise });
  tell(UNLOCKED);
  // The late answer says locked, but the earlier event has already set the state to unlocked and
  // wins. The next unlocked event is then no change.
  check.resolve(LOCKED);
  await check.promise;
  tell(UNLOCKED);
  expect(refetch).not.toHaveBeenCalled();
});

test('other phones have no such event', async () => {
  const { refetch, tell } = await showHome({ isAndroid: false, lockCheck: async () => true });
  tell(LOCKED, UNLOCKED);
  expect(refetch).not.toHaveBeenCalled();
});

test('an unlock over another screen leaves its form alone, and refreshes the home screen on the way back', async () => {
  const { refetch, tell, setIsFocused } = await showHome();
  await setIsFocused(false);
  tell(LOCKED, UNLOCKED);
  expect(refetch).not.toHaveBeenCalled();

  // The first return refreshes and clears the mark, so the second one adds no call.
  await setIsFocused(true);
  await setIsFocused(false);
  await setIsFocused(true);
  expect(refetch).toHaveBeenCalledTimes(1);
});
