/*
 * Keeps the nickname in Redux state and in device storage, and loads the stored one back into
 * state.
 */
import type { AppThunk } from '#/core/state/types';
import { AsyncStorageKeys } from '#/core/storage/AsyncStorageKeys';
import { getItem, setItem } from '#/core/storage/storage';
import { setNickname } from './customerSlice';

declare module '#/core/storage/AsyncStorageKeys' {
  interface StorageKeys {
    NICKNAME: true;
  }
}

export const MAX_NICKNAME_LENGTH = 30;

export const storeNicknameToStateAndAsyncStorage =
  (nickname: string): AppThunk<Promise<void>> =>
  async (dispatch) => {
    // State first: the name shows without waiting for the write, and stays for the session if that
    // fails.
    dispatch(setNickname(nickname));
    await setItem(AsyncStorageKeys.NICKNAME, nickname);
  };

export const loadStoredNickname = (): AppThunk<Promise<void>> => async (dispatch) => {
  dispatch(setNickname(await getItem<string>(AsyncStorageKeys.NICKNAME)));
};
