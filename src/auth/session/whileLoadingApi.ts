import { setIsLoadingApi } from '#/core/state/authSlice';
import type { AppThunk } from '#/core/state/types';

export const whileLoadingApi =
  <Result>(step: AppThunk<Promise<Result>>): AppThunk<Promise<Result>> =>
  async (dispatch) => {
    dispatch(setIsLoadingApi(true));
    try {
      return await dispatch(step);
    } finally {
      dispatch(setIsLoadingApi(false));
    }
  };
