import { setWebSessionCount } from '#/core/state/authSlice';
import type { AppThunk } from '#/core/state/types';
import { AsyncStorageKeys } from '#/core/storage/AsyncStorageKeys';
import { setItem } from '#/core/storage/storage';

const MAX_WEB_SESSION_COUNT = 999_999;

export const bumpWebSessionCount = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const count = getState().auth.webSessionCount ?? 0;
  const next = count < MAX_WEB_SESSION_COUNT ? count + 1 : 1;
  await setItem(AsyncStorageKeys.WEB_SESSION_COUNT, next);
  dispatch(setWebSessionCount(next));
};
