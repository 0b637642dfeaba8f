/*
 * Tests when a login is due a splash screen and which one it then gets. The first group moves a
 * fake clock and checks the stored login record, including a storage that fails. The last test
 * runs the rotation hook against a local bank and follows the history it writes from login to
 * login.
 */
import { waitFor } from '@testing-library/react-native';
import { AsyncStorageKeys } from '#/core/storage/AsyncStorageKeys';
import { getItem, setItem } from '#/core/storage/storage';
import { keyValueStore } from '#/platform/storage/keyValueStore';
import { bindAs } from '#testing/bindAs';
import { withLocalBank } from '#testing/localBank';
import { renderHookWithApp } from '#testing/renderWithApp';
import { updateLoginDataForSplashScreen } from './splashHistory';
import { useSplashScreenRotation } from './useSplashScreenRotation';

const bank = withLocalBank();

const logInOn = async (day: string) => {
  // Two in the morning UTC is ten in Hong Kong, so both calendars agree on the day.
  jest.setSystemTime(new Date(`${day}T02:00:00Z`));
  await updateLoginDataForSplashScreen();
};

describe('the splash screen of a login', () => {
  beforeEach(() => jest.useFakeTimers({ now: new Date('2030-01-01T02:00:00Z'), doNotFake: ['setImmediate'] }));
  afterEach(() => jest.useRealTimers());

  test('comes once a day, and not with the first login on a phone', async () => {
    await keyValueStore.clear();
    const seen: unknown[] = [];
    // The first login finds a count of 0 and is not due. The second is due and stores the day, so
    // the third, on that same day, is not. The new day makes the fourth due, and the fifth is
    // again too late.
    for (const day of ['2030-01-01', '2030-01-01', '2030-01-01', '2030-01-02', '2030-01-02']) {
      await logInOn(day);
      seen.push((await getItem<{ isDue: boolean }>(AsyncStorageKeys.SPLASH_SCREEN_LOGINS))?.isDue);
    }
    expect(seen).toEqual([false, true, false, true, false]);
  });

  test('never fails the login', async () => {
    const get = jest.spyOn(keyValueStore, 'get').mockRejectedValue(new Error('full'));
    await expect(updateLoginDataForSplashScreen()).resolves.toBeUndefined();
    get.mockRestore();
  });
});

test('the rotation goes on by one with each login that gets a splash screen', async () => {
  const store = await bindAs(bank, 'ada');
  const shown: unknown[] = [];
  for (let login = 0; login < 6; login++) {
    // Each showing clears isDue, so it is set again to stand for a fresh login.
    await setItem(AsyncStorageKeys.SPLASH_SCREEN_LOGINS, { count: 2, day: '', isDue: true });
    const { result, unmount } = await renderHookWithApp(useSplashScreenRotation, { store });
    await waitFor(() => expect(result.current).toMatchObject({ isLoading: false, shouldShowOverlay: true }));
    shown.push(result.current.splashScreen?.id);
    // The history must be written before the hook is unmounted, because the next round reads it to
    // find whose turn it is. Comparing it with the whole list also shows that nothing was reset in
    // these six logins.
    await waitFor(async () => expect(await getItem(AsyncStorageKeys.SPLASH_SCREEN_HISTORY)).toEqual(shown));
    await unmount();
  }
  expect(shown).toEqual([
    'long-weekend',
    'long-weekend',
    'first-goal',
    'bills-in-one-place',
    'long-weekend',
    'first-goal',
  ]);

  // The rest of the day there is none.
  const { result } = await renderHookWithApp(useSplashScreenRotation, { store });
  // Waiting for the loading to end matters: before that there is no splash screen either, and the
  // check below would prove nothing.
  await waitFor(() => expect(result.current.isLoading).toBe(false));
  expect(result.current.shouldShowOverlay).toBe(false);
});
