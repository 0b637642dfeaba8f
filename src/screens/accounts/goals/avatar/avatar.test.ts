/*
 * Tests the avatar store and the `useAvatar` hook on the web version of the file module, with
 * `fetch` replaced where a photo is downloaded. Stored avatars would carry over between tests, so
 * the folder is emptied before each one. The last test covers the arithmetic of `getSizes` alone.
 */
import { act, waitFor } from '@testing-library/react-native';
import {
  deleteAvatar,
  deleteAvatarLocally,
  deleteGoalAvatarsFolder,
  getAvatar,
  postAvatar,
} from '#/domain/accounts/avatar/avatarStore';
import { useAvatar } from '#/domain/accounts/avatar/useAvatar';
import { setAvatarId } from '#/domain/accounts/depositsSlice';
import { renderHookWithApp } from '#testing/renderWithApp';
import { CIRCLE_SIZE, getSizes, SEPARATOR_MAX_SIZE } from './circleSizes';

jest.mock('#/platform/files/files', () => jest.requireActual('#/platform/files/files.web'));

const BANK_PHOTO = 'https://bank.test/mountain.png';
/**
 * Makes a new `Response` for each call, since a body can be read only once.
 */
const servePhotos = () => jest.spyOn(globalThis, 'fetch').mockImplementation(async () => new Response('photo'));

beforeEach(deleteGoalAvatarsFolder);
afterEach(() => jest.restoreAllMocks());

test('the bank’s photo is fetched once, gives way to the customer’s own, and stays away when removed', async () => {
  const download = servePhotos();
  // Both calls start before either has finished, so they must share one download.
  const [first, second] = await Promise.all([getAvatar('goal', BANK_PHOTO), getAvatar('goal', BANK_PHOTO)]);
  expect([second, await getAvatar('goal', BANK_PHOTO)]).toEqual([first, first]);
  expect(download).toHaveBeenCalledTimes(1);

  const { avatarId } = await postAvatar('goal', { uri: 'file:///picked.jpg' });
  expect(await getAvatar('goal', BANK_PHOTO)).toMatchObject({ avatarId });

  // The bank's URL is passed again below, so `undefined` shows that the removal is remembered.
  await deleteAvatar('goal', BANK_PHOTO);
  expect(await getAvatar('goal', BANK_PHOTO)).toBeUndefined();
});

test.each(['..', '', 'a/b', '%2e%2e'])('the id "%s" deletes nothing', async (id) => {
  await expect(deleteAvatarLocally(id)).rejects.toThrow();
});

test('a new photo replaces the one on screen', async () => {
  servePhotos();
  const { result, store } = await renderHookWithApp(() => useAvatar('goal', BANK_PHOTO));
  await waitFor(() => expect(result.current.sourceUri).toBeDefined());
  const before = result.current.sourceUri;

  const { avatarId } = await postAvatar('goal', { uri: 'file:///picked.jpg' });
  // Tells the hook of the new id. The wait that follows accepts neither the gap while loading nor
  // the old photo.
  await act(() => store.dispatch(setAvatarId({ accountId: 'goal', avatarId })));
  await waitFor(() => expect([undefined, before]).not.toContain(result.current.sourceUri));
});

test('a photo that cannot be read counts as none', async () => {
  jest.spyOn(globalThis, 'fetch').mockRejectedValue(new Error('Offline'));
  const { result } = await renderHookWithApp(() => useAvatar('goal', BANK_PHOTO));
  await waitFor(() => expect(result.current).toEqual({ isLoading: false, sourceUri: undefined }));
});

test('a slow photo does not land on the row of another goal', async () => {
  let answer = (_: Response) => {};
  // A promise runs its executor at once, so `answer` is the real resolver before the hook first
  // calls `fetch`.
  jest.spyOn(globalThis, 'fetch').mockReturnValue(
    new Promise((resolve) => {
      answer = resolve;
    }),
  );
  const { result, rerender } = await renderHookWithApp(
    (id: string) => useAvatar(id, id === 'slow' ? BANK_PHOTO : null),
    {
      initialProps: 'slow',
    },
  );
  await rerender('plain');

  await act(async () => {
    answer(new Response('photo'));
    // Waits for the late photo, so the check runs after it could have landed.
    await getAvatar('slow', BANK_PHOTO);
  });
  expect(result.current).toEqual({ isLoading: false, sourceUri: undefined });
});

test('a row of circles is centred when it fits, and shows half of the next when it does not', () => {
  // 390 − 128 leaves 262; the gap is capped at 24, and each side gets (262 − 24) / 2 = 119.
  expect(getSizes(390, 2)).toEqual({ gap: SEPARATOR_MAX_SIZE, padding: 119 });

  // The gap is (358 − 256) / 5 = 20.4, so the fifth circle starts at 358 and shows 32 of its 64.
  const { gap, padding } = getSizes(390, 12);
  expect(padding + 4 * (CIRCLE_SIZE + gap)).toBeCloseTo(390 - CIRCLE_SIZE / 2);
});
